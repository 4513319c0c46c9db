/** What stands over the two photos: the way out, the words, and the next step. */
import { useEffect, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';

import close from '@assets/icons/close_btn.webp';

import { balanced } from '@/components/balanced';
import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { Image } from '@/components/Image/Image';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { useReducedMotion } from '@/components/useReducedMotion';
import { t } from '@/localization/translate';
import { announce } from '@/platform/announce/announce';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

interface OnGround {
  $isBright: boolean;
}

const StyledClose = styled(RoundButton)<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top + 3 * unit}px;
  left: ${4 * unit}px;
  width: 44px;
`;

const StyledCloseIcon = styled(Image)<OnGround>`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  tint-color: ${({ $isBright }) => ($isBright ? colors.blackPrimary : colors.white).hex};
`;

export function StageClose({ onPress, isBright = false }: { onPress: () => void; isBright?: boolean }) {
  const { top } = useSafeAreaInsets();
  return (
    <StyledClose $top={top} accessibilityLabel={t('common.Close')} onPress={onPress}>
      <StyledCloseIcon $isBright={isBright} source={close} resizeMode="contain" />
    </StyledClose>
  );
}

/** In a short window the words would lie on the photos. */
interface OnWindow {
  $isShort: boolean;
}
const shortest = 700;

const StyledFooter = styled(createStatelessAnimatableComponent(View))<OnWindow>`
  position: absolute;
  right: 24px;
  bottom: ${({ $isShort }) => ($isShort ? 20 : 28.5) * unit}px;
  left: 24px;
  align-items: center;
`;

const StyledMessage = styled(Text)<OnGround & OnWindow>`
  margin-bottom: ${({ $isShort }) => ($isShort ? 6 : 13) * unit}px;
  color: ${({ $isBright }) => ($isBright ? colors.blackPrimary : colors.white).hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
  text-shadow: 0px 1px 6px ${({ $isBright }) => ($isBright ? colors.white.hex : colors.strongBlack.rgba(0.6))};
`;

interface StageFooterProps {
  /** Its lines. */
  message: readonly string[];
  /** Over a bright picture. */
  isBright?: boolean;
  children: ReactNode;
}

/** Fades in while the photos are on their way. */
export function StageFooter({ message, isBright = false, children }: StageFooterProps) {
  const isStill = useReducedMotion();
  const isShort = useWindowDimensions().height < shortest;
  const text = message.join('\n');
  useEffect(() => announce(text), [text]);
  return (
    <StyledFooter
      $isShort={isShort}
      useNativeDriver
      pointerEvents="box-none"
      animation="fadeIn"
      delay={isStill ? 0 : 1000}
      duration={1500}
    >
      <StyledMessage {...balanced} $isBright={isBright} $isShort={isShort} accessibilityRole="header">
        {text}
      </StyledMessage>
      {children}
    </StyledFooter>
  );
}

export const StyledButton = styled(RoundButton)<Partial<OnGround>>`
  align-self: stretch;
  min-height: ${25 * unit}px;
  border-radius: ${12.5 * unit}px;
  background-color: ${({ $isBright }) => ($isBright ? colors.quorelPurple : colors.white).hex};
  box-shadow: ${boxShadow.general};
  elevation: 10;
`;

export const StyledButtonText = styled(Text)<Partial<OnGround>>`
  color: ${({ $isBright }) => ($isBright ? colors.white : colors.quorelPurple).hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
