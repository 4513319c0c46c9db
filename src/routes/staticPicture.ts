import { getLanguageTag } from '@/localization/translate';
import { settings } from '@/platform/settings/settings';

/** A picture with words that the service keeps for its clients, in the member's language or else in English. */
export function staticPicture(folder: string, name: string): { uri: string } {
  const language = getLanguageTag();
  const spoken = language === 'ja' || language === 'id' ? language : 'en';
  return { uri: `${settings.QUOREL_STATIC_URL}/quorel_app/${folder}/${spoken}/${name}.webp` };
}
