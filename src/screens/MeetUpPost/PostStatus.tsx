import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { MeetUpStatus } from '@/features/meetUp/records';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';
import { StyledDivider, StyledNote, StyledTitle } from '@/widgets/DateForm/styles';

import { styles } from './styles';

const { quorelPurple, accentRed, gold } = theme.colors;

/** What a member reads of the review. Yellow letters can't be read on white: gold stands for them. */
const looks = {
  [MeetUpStatus.Approved]: { key: 'Confirmed', color: quorelPurple.hex },
  [MeetUpStatus.Rejected]: { key: 'Rejected', color: accentRed.hex },
  [MeetUpStatus.InReview]: { key: 'UnderExamination', color: gold.hex },
};

export function getMeetUpPostStatusProp(status: MeetUpStatus) {
  const { key, color } = looks[status];
  return { text: t(`meetUpPost.status.${key}`), color };
}

/** How the review of the post stands. */
export function PostStatus({ status }: { status: MeetUpStatus }) {
  const { text, color } = getMeetUpPostStatusProp(status);
  return (
    <>
      <View style={styles.status}>
        <StyledTitle>{t('meetUpPost.StatusTitle')}</StyledTitle>
        <Text style={[styles.chip, { color, borderColor: color }]}>{text}</Text>
      </View>
      <StyledNote>{t('meetUpPost.StatusDescription')}</StyledNote>
      <StyledDivider />
    </>
  );
}
