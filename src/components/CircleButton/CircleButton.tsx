import type { ImageSourcePropType } from 'react-native';

import circle from '@assets/icons/floating-button/floating-circle.webp';
import grayCircle from '@assets/icons/floating-button/floating-gray-circle.webp';

import { LikeButtonIndicator } from '@/components/LikeButton/LikeButtonIndicator';
import { StyledFloatingCircleButton, StyledImage } from '@/components/LikeButton/styles';
import { Pressable } from '@/components/Pressable/Pressable';
import { theme } from '@/theme/theme';

export interface CircleButtonProps {
  icon: ImageSourcePropType;
  /** What it does, for those who don't see the icon. */
  name: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** It has been done, and can't be done again. */
  done?: boolean;
  testID?: string;
}

const white = { tintColor: theme.colors.white.hex };

/** A round button beside the heart at the foot of a profile. */
export const CircleButton = ({
  icon,
  name,
  onPress,
  disabled = false,
  loading = false,
  done = false,
  testID,
}: CircleButtonProps) => {
  const isIdle = disabled || loading || done;
  return (
    <Pressable
      accessibilityLabel={name}
      aria-disabled={isIdle}
      aria-busy={loading}
      disabled={isIdle}
      onPress={onPress}
      testID={testID}
    >
      <LikeButtonIndicator loading={loading} />
      <StyledFloatingCircleButton
        source={done ? grayCircle : circle}
        resizeMode="contain"
        $isDimmed={disabled}
      >
        {!loading && <StyledImage source={icon} resizeMode="contain" style={done && white} />}
      </StyledFloatingCircleButton>
    </Pressable>
  );
};
