/*
 * Draws a round button whose look and label follow from its props alone; it keeps no state. A rate
 * above 1 is told twice, in a balloon and in the label, unless the like carries a message. While
 * it loads, the indicator takes the place of the picture in the circle. Loading and disabled both
 * stop the press, and both are told to assistive technology as disabled.
 */
import circle from '@assets/icons/floating-button/floating-circle.webp';
import heart from '@assets/icons/profile-detail/heart.webp';
import likeWithMessage from '@assets/icons/profile-detail/like_with_message.webp';
import speechBalloon from '@assets/icons/profile-detail/speech-balloon.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';

import { LikeButtonIndicator } from './LikeButtonIndicator';
import {
  RateText,
  RateTextWrapper,
  SpeechBalloon,
  StyledFloatingCircleButton,
  StyledImage,
  StyledLikeWithMessageImage,
  StyledWrapper,
} from './styles';

export interface LikeButtonProps {
  onPress?: () => void;
  /** How many likes one press costs; told when it is more than one. */
  rate?: number;
  /**
   * Dims the circle to half its opacity; loading stops the press too, but leaves the circle at
   * full strength.
   */
  disabled?: boolean;
  /**
   * Hides the heart or the message picture, not the balloon: at rate 2 the 2 stays in sight.
   */
  loading?: boolean;
  /**
   * Wins over the rate: with a rate of 3, neither the balloon nor the label tells the 3.
   */
  withMessage?: boolean;
  testID?: string;
}

/** The heart at the foot of a profile. */
export const LikeButton = ({
  onPress,
  rate = 1,
  disabled = false,
  loading = false,
  withMessage = false,
  testID,
}: LikeButtonProps) => (
  <StyledWrapper>
    <Pressable
      accessibilityLabel={
        !withMessage && rate > 1
          ? t('commonUserListCell.buttons.likeWithRate', { likeRate: rate })
          : t('likes.ScreenHeaderName')
      }
      aria-disabled={disabled || loading}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      testID={testID}
    >
      <LikeButtonIndicator loading={loading} />
      <StyledFloatingCircleButton source={circle} resizeMode="contain" $isDimmed={disabled}>
        {!withMessage && rate > 1 && (
          <SpeechBalloon source={speechBalloon} resizeMode="contain">
            <RateTextWrapper>
              <RateText>{rate}</RateText>
            </RateTextWrapper>
          </SpeechBalloon>
        )}
        {!loading && withMessage && (
          <StyledLikeWithMessageImage source={likeWithMessage} resizeMode="contain" />
        )}
        {!loading && !withMessage && <StyledImage source={heart} resizeMode="contain" />}
      </StyledFloatingCircleButton>
    </Pressable>
  </StyledWrapper>
);
