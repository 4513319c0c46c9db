/*
 * Shows the tweet as one pressable block, with its title above a line of text, review badge and
 * arrow. A press goes through editUnlessPending, which is handed the tweet and the navigation to
 * run.
 */
import styled from 'styled-components/native';

import arrow from '@assets/icons/arrow-right.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { editUnlessPending } from './pendingAlert';
import { ReviewBadge } from './ReviewBadge';
import { StyledArrow, StyledRow, StyledRowText, StyledTitle } from './styles';
import { TestId } from './testId';

/**
 * Turns the shared row into a column, so that the title stands above the line; stretching gives
 * that line the full width.
 */
const StyledBlock = styled(StyledRow)`
  flex-direction: column;
  align-items: stretch;
  padding-top: ${10 * unit}px;
`;

/**
 * The minimum height keeps the line open when its text is empty, as for a rejected tweet.
 */
const StyledLine = styled.View`
  min-height: ${20 * unit}px;
  flex-direction: row;
  align-items: center;
`;

/** The member's tweet, which leads to its editor. */
export function TweetView() {
  // Undefined while there is no profile: the text is then blank and the badge draws nothing.
  const tweet = useAppSelector((state) => myProfileSelector(state)?.tweet);
  return (
    <StyledBlock
      testID={TestId.EditTweet}
      onPress={() => editUnlessPending(tweet, () => navigateTo(RouteName.EditTweet))}
    >
      <StyledTitle accessibilityRole={undefined}>{t('editUserProfile.TweetTitle')}</StyledTitle>
      <StyledLine>
        <StyledRowText>{tweet?.status === ReviewStatus.Rejected ? '' : tweet?.value}</StyledRowText>
        <ReviewBadge text={tweet} />
        <StyledArrow source={arrow} resizeMode="contain" />
      </StyledLine>
    </StyledBlock>
  );
}
