import heart from '@assets/icons/profile-detail/heart.webp';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { Image } from './Image';

const style = { width: 160, height: 100 };

export const stories: Stories = {
  Remote: () => <Image source={memberPicture(101)} style={style} />,
  Contained: () => <Image source={memberPicture(101)} resizeMode="contain" style={style} />,
  Blurred: () => <Image source={memberPicture(101)} blurRadius={5} style={style} />,
  'Tinted by its style': () => (
    <Image source={heart} style={{ width: 40, height: 40, tintColor: theme.colors.quorelPurple.hex }} />
  ),
};
