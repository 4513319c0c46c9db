/*
 * Sets a presence dot beside one line of text. Both are drawn from the same status and both put
 * privacy before being online; if that order changed in only one of them, dot and text could
 * contradict each other.
 */
import styled from 'styled-components/native';

import { OnlineDot } from '@/components/OnlineDot/OnlineDot';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

import { getOnlineStatusText, type OnlineStatus } from './onlineStatusText';

const StyledWrapper = styled.View`
  flex-direction: row;
`;

/**
 * The row stretches this box to the height of the text, which is what lets the dot be centred
 * beside it.
 */
const OnlineDotWrapper = styled.View`
  justify-content: center;
  margin-right: ${2.75 * unit}px;
`;

const StyledText = styled(Text)`
  color: ${theme.colors.blackPrimary.hex};
  font-size: ${theme.fontSizes.small.pixels}px;
  font-weight: ${theme.fontWeights.medium.numerical};
`;

/**
 * The status fields are passed flat; all but `testID` are gathered again and handed on together.
 */
export interface OnlineStatusLabelProps extends OnlineStatus {
  testID?: string;
}

/** Whether a member is there, and if not, roughly since when. */
export const OnlineStatusLabel = ({ testID, ...status }: OnlineStatusLabelProps) => (
  <StyledWrapper testID={testID}>
    <OnlineDotWrapper>
      <OnlineDot isOnline={status.isOnline} isPrivate={status.isPrivate} />
    </OnlineDotWrapper>
    <StyledText numberOfLines={1}>{getOnlineStatusText(status)}</StyledText>
  </StyledWrapper>
);
