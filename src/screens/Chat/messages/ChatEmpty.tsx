import dayjs from 'dayjs';
import { use, useState } from 'react';
import styled from 'styled-components/native';

import fold from '@assets/icons/chat/empty/pulldown_close.webp';
import unfold from '@assets/icons/chat/empty/pulldown_open.webp';
import warning from '@assets/icons/chat/empty/warning_icon.webp';

import { balanced } from '@/components/balanced';
import { DismissKeyboardView } from '@/components/DismissKeyboardView/DismissKeyboardView';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { roomRowSelector } from '@/features/messages/selectors';
import { convertSecondToResponseTimeText } from '@/features/pickedUpData/texts';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { RoomContext } from '../Room';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

const size = 52 * unit;

const StyledWrapper = styled.View`
  flex: 1;
  justify-content: center;
`;
const StyledWarning = styled(Pressable)`
  position: absolute;
  top: ${4 * unit}px;
  left: 8px;
  right: 8px;
  z-index: 1;
  padding: 0 ${6 * unit}px;
  border-radius: ${5 * unit}px;
  background-color: ${colors.roseRed.hex};
  box-shadow: ${boxShadow.general};
  elevation: 2;
`;
const StyledWarningRow = styled.View`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
`;
const StyledWarningIcon = styled(Image)`
  width: ${9 * unit}px;
  height: ${9 * unit}px;
  margin-right: ${3 * unit}px;
`;
const StyledWarningTitle = styled(Text)`
  flex: 1;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
const StyledArrow = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
`;
const StyledWarningBody = styled(Text)`
  padding-bottom: ${6 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.6}px;
`;
const StyledMiddle = styled.View`
  align-items: center;
  padding: 0 ${10 * unit}px;
`;
const StyledTitle = styled(Text).attrs(balanced)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
/** Keeps its place without a date. */
const StyledDate = styled(Text)`
  min-height: ${12 * unit}px;
  margin: ${3 * unit}px 0 ${8 * unit}px;
  color: ${colors.placeholder.hex};
`;
const StyledPrompt = styled(StyledTitle)`
  margin-top: ${8 * unit}px;
  font-size: ${fontSizes.small.pixels}px;
`;

/** How long ago the two matched; nothing while nobody knows, and in the very first moment. */
function elapsed(date: string | undefined): string {
  const seconds = date ? Math.floor((Date.now() - dayjs(date).valueOf()) / 1000) : 0;
  return seconds ? t('chat.empty.MatchDate', { time: convertSecondToResponseTimeText(seconds) }) : '';
}

/** A room into which nobody has written yet. */
export function ChatEmpty() {
  const { roomId, partner } = use(RoomContext);
  const [isUnfolded, setUnfolded] = useState(false);
  const date = useAppSelector((state) => roomRowSelector(roomId)(state)?.match.last_updated_at);
  return (
    <DismissKeyboardView>
      <StyledWrapper testID="ChatEmptyWrapper">
        <StyledWarning aria-expanded={isUnfolded} onPress={() => setUnfolded(!isUnfolded)}>
          <StyledWarningRow>
            <StyledWarningIcon source={warning} resizeMode="contain" />
            <StyledWarningTitle>{t('chat.empty.WarningTitle')}</StyledWarningTitle>
            <StyledArrow source={isUnfolded ? fold : unfold} resizeMode="contain" />
          </StyledWarningRow>
          {isUnfolded && <StyledWarningBody>{t('chat.empty.WarningBody')}</StyledWarningBody>}
        </StyledWarning>
        <StyledMiddle>
          <StyledTitle>{t('chat.empty.Match', { name: partner.userName ?? '' })}</StyledTitle>
          <StyledDate>{elapsed(date)}</StyledDate>
          <Portrait
            imageUrl={{ uri: partner.profileImageUrl }}
            gender={partner.gender}
            age={partner.age}
            userId={partner.userId}
            side={size}
          />
          <StyledPrompt>{t('chat.empty.MessagePromoteWord')}</StyledPrompt>
        </StyledMiddle>
      </StyledWrapper>
    </DismissKeyboardView>
  );
}
