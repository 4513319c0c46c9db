import banner from '@assets/banner/mypage_live_banner.webp';

import type { Stories } from '@/catalogue/stories';
import { memberPicture } from '@/catalogue/samples';

import { FullWidthImage } from './FullWidthImage';

export const stories: Stories = {
  'Own picture': () => <FullWidthImage source={banner} />,
  'Remote picture, half as wide': () => (
    <FullWidthImage source={memberPicture(101)} style={{ width: '50%' }} />
  ),
};
