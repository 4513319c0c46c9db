import { theme } from '@/theme/theme';

import { ProfileImage, type ProfileImageProps } from './ProfileImage';

interface PortraitProps extends Omit<
  ProfileImageProps,
  | 'width'
  | 'height'
  | 'imageRadius'
  | 'imageTopLeftRadius'
  | 'imageTopRightRadius'
  | 'imageBottomLeftRadius'
  | 'imageBottomRightRadius'
> {
  side: number;
}

/** A member's picture as a disc, as it stands in rows and headers. */
export const Portrait = ({ side, ...picture }: PortraitProps) => (
  <ProfileImage
    borderColor={theme.colors.transparent.hex}
    {...picture}
    width={side}
    height={side}
    imageRadius={side / 2}
  />
);
