/*
 * Puts the member's own calls above the list: a title, a row with the two call buttons, the notes
 * on instant dates, and a divider. The country decides the order of the buttons. A heading for the
 * posts follows when there are some. Opening the own post is left to the caller, while the buttons
 * and notes read the store themselves.
 */
import { StyleSheet, View } from 'react-native';

import { CountryCode } from '@/api/servers';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { InstantDateButton } from './instantDates/InstantDateButton';
import { InstantDateInfo } from './instantDates/InstantDateInfo';
import { OwnPostButton } from './OwnPostButton';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  block: { paddingHorizontal: 8 * unit, paddingTop: 7 * unit },
  title: { fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical },
  row: { flexDirection: 'row', gap: 6 * unit, marginVertical: 6 * unit },
  divider: { height: 4 * unit, marginTop: 4 * unit, backgroundColor: colors.backgroundColor.hex },
  below: { paddingTop: 7 * unit, paddingBottom: 2 * unit, paddingHorizontal: 8 * unit },
});

interface RecruitBlockProps {
  /** There are posts below it. */
  hasPosts: boolean;
  onOpenOwnPost: () => void;
}

/** Above the posts of others: the member's own calls for a date. */
export function RecruitBlock({ hasPosts, onOpenOwnPost }: RecruitBlockProps) {
  // In Indonesia the own post stands on the left, elsewhere the instant date does. The expiry note
  // in InstantDateInfo is set under the left half of the row and is hidden in Indonesia, so a
  // change of this order has to be made there, too.
  const isIndonesian = useUserCountry() === CountryCode.ID;
  // Written once and used in one of two places. For anyone but a man InstantDateButton renders
  // nothing, and this button has the row to itself.
  const ownPost = <OwnPostButton onOpen={onOpenOwnPost} />;
  return (
    <>
      <View style={styles.block}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('meetUp.RecruitingTitle')}
        </Text>
        <View style={styles.row}>
          {isIndonesian && ownPost}
          <InstantDateButton />
          {!isIndonesian && ownPost}
        </View>
        <InstantDateInfo />
      </View>
      <View style={styles.divider} />
      {hasPosts && (
        <View style={styles.below}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('meetUp.Search')}
          </Text>
        </View>
      )}
    </>
  );
}
