import dayjs from 'dayjs';
import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import calendar from '@assets/icons/calendar/calendar.webp';
import eye from '@assets/icons/eye.webp';
import pin from '@assets/icons/location_pin/location_pin.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { formatMeetUpTime, type TimeZone } from '@/features/meetUp/meetUpTime';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledCard = styled.View`
  gap: ${5 * unit}px;
  margin: ${8 * unit}px;
  padding: ${8 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;

const StyledTitle = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const StyledLine = styled.View`
  flex-direction: row;
  align-items: center;
`;

const StyledIcon = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
  margin-right: ${4 * unit}px;
`;

const StyledText = styled(Text)`
  flex-shrink: 1;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

const StyledNote = styled(Text)`
  flex: 1;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

const Line = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => (
  <StyledLine>
    <StyledIcon source={icon} />
    <StyledText>{text}</StyledText>
  </StyledLine>
);

/** A member's own call for a date, as it stands on the board. */
export function MeetUpPost({ meetUp }: { meetUp: MeetUpRecord }) {
  const { meetUpTime, timeslot, areas, placeText, description, views, postedAt } = meetUp;
  const area = areas.map(({ name }) => name).join(',') || t('common.NotSelected');
  return (
    <StyledCard>
      <StyledTitle accessibilityRole="header">{t('profileDetail.meetUp.PostTitle')}</StyledTitle>
      <Line icon={calendar} text={formatMeetUpTime(dayjs, meetUpTime, timeslot as TimeZone)} />
      <Line icon={pin} text={[area, placeText].filter(Boolean).join(' / ')} />
      <StyledText>{description}</StyledText>
      <StyledLine>
        <StyledNote>
          {`${t('profileDetail.meetUp.MeetUpStart')} ${dayjs(postedAt).format('YYYY/MM/DD')}`}
        </StyledNote>
        <Line icon={eye} text={String(views ?? 0)} />
      </StyledLine>
    </StyledCard>
  );
}
