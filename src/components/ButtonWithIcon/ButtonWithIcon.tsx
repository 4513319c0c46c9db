/*
 * Draws a pressable button with an icon and a one-line label. A known type brings both from the
 * table of kinds; otherwise the caller's own are used.
 */
import type { ImageSourcePropType } from 'react-native';

import doubleHeart from '@assets/icons/hearts/double_heart.webp';
import mail from '@assets/icons/mail/mail.webp';

import { t } from '@/localization/translate';

import { ButtonWithIconWrapper, StyledButtonWithIconText, StyledIcon, StyledIconWrapper } from './styles';

/**
 * The texts are translation keys, looked up at each render. The type admits undefined because any
 * string may be asked for.
 */
const kinds: Record<string, { text: string; icon: ImageSourcePropType } | undefined> = {
  SendMessage: { text: 'likes.buttons.SendMessage', icon: mail },
  Match: { text: 'likes.buttons.Match', icon: doubleHeart },
};

export interface ButtonWithIconProps {
  /** "SendMessage" or "Match"; any other takes the icon and the label given. */
  type?: string;
  iconSource?: ImageSourcePropType;
  text?: string;
  onPress?: () => void;
}

export function ButtonWithIcon({ type = '', iconSource, text, onPress }: ButtonWithIconProps) {
  // A known kind wins: with type "Match", a given icon or text is ignored. A given text is shown
  // as it is, without translation.
  const kind = kinds[type];
  return (
    <ButtonWithIconWrapper accessibilityRole="button" hitSlop={4} onPress={onPress}>
      <StyledIconWrapper>
        <StyledIcon source={kind?.icon ?? iconSource} resizeMode="contain" />
      </StyledIconWrapper>
      <StyledButtonWithIconText numberOfLines={1}>{kind ? t(kind.text) : text}</StyledButtonWithIconText>
    </ButtonWithIconWrapper>
  );
}
