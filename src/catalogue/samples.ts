import { settings } from '@/platform/settings/settings';

/** Members' pictures of the local service, which delivers the catalogue. */
export const memberPicture = (member: number) => ({
  uri: `${settings.QUOREL_WEB_URL}/pictures/${member}/1.jpg?w=400`,
});
