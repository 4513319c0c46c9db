import type { Stories } from '@/catalogue/stories';
import { memberPicture } from '@/catalogue/samples';
import { Gender } from '@/api/gender';
import { t } from '@/localization/translate';

import { Portrait } from './Portrait';
import { ProfileImage, type ProfileImageProps } from './ProfileImage';

const Sample = (props: ProfileImageProps) => (
  <ProfileImage imageUrl={memberPicture(101)} width={140} height={180} imageRadius={12} {...props} />
);

export const stories: Stories = {
  Plain: () => <Sample />,
  'Without a picture': () => <Sample imageUrl={undefined} gender={Gender.Woman} userId={2} />,
  'Picture that fails': () => <Sample imageUrl={{ uri: '/pictures/0/0.jpg' }} />,
  'Under review': () => <Sample overlayText={t('common.Pending')} />,
  VIP: () => <Sample isVip bottomText={t('common.crash.Message')} />,
  Gold: () => <Sample isOnlyForGoldMembers isNewUser />,
  'Yellow card': () => <Sample isYellowcard />,
  Portrait: () => <Portrait side={72} imageUrl={memberPicture(101)} />,
  'Three columns': () => <Sample isVip isNewUser numColumns={3} width={110} height={140} />,
};
