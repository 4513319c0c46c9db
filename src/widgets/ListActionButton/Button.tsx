import { ActivityIndicator, TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import type { RelationType } from '@/features/freeLike/records';
import { requestingSelector, targetUserIdSelector } from '@/features/like/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, type ColorName } from '@/theme/theme';

import { ButtonTypes, switchingViewProp, type ListedMember } from './switchingViewProp';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

export interface ButtonProps {
  profile: ListedMember;
  freeLikeRelationType?: RelationType;
  shouldShowToPastMessagesButton?: boolean;
  isSmallSize?: boolean;
}

const ButtonWrapper = styled(TouchableOpacity)<{ $ground: ColorName; $border?: ColorName }>`
  height: 44px;
  align-items: center;
  justify-content: center;
  padding: 0 ${6 * base}px;
  background-color: ${({ $ground }) => colors[$ground].hex};
  border: ${({ $border }) => ($border ? `1px solid ${colors[$border].hex}` : '0px solid transparent')};
  border-radius: 22px;
`;

const StyledButtonText = styled(Text)<{ $color: ColorName; $isSmall: boolean }>`
  color: ${({ $color }) => colors[$color].hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${({ $isSmall }) => ($isSmall ? fontSizes.smaller : fontSizes.small).pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** The one action of a member's row: the next step from where the two members stand. */
export function Button({
  profile,
  freeLikeRelationType,
  shouldShowToPastMessagesButton,
  isSmallSize = false,
}: ButtonProps) {
  const dispatch = useAppDispatch();
  const view = switchingViewProp(profile, freeLikeRelationType, shouldShowToPastMessagesButton);
  const { buttonType, text, textColor, backgroundColor, borderColor, action } = view;
  const isBusy = useAppSelector(
    (state) =>
      buttonType === ButtonTypes.Like &&
      requestingSelector(state) &&
      targetUserIdSelector(state) === profile.userId,
  );
  const isSent = buttonType === ButtonTypes.YouSentLookAtMe;
  // A step that the client can't take yet isn't offered.
  if (!action && !isSent) return null;
  return (
    <ButtonWrapper
      $ground={backgroundColor}
      $border={borderColor}
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityState={{ busy: isBusy, disabled: isBusy || isSent }}
      disabled={isBusy || isSent}
      onPress={() => action && dispatch(action)}
    >
      {isBusy ? (
        <ActivityIndicator color={colors.white.hex} />
      ) : (
        <StyledButtonText $color={textColor} $isSmall={isSmallSize} numberOfLines={1} adjustsFontSizeToFit>
          {text}
        </StyledButtonText>
      )}
    </ButtonWrapper>
  );
}
