import { Image, StyleSheet, View } from 'react-native';

import quorelPlus from '@assets/icons/quorel_plus_icon.webp';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { isJapan, type Country } from '@/api/servers';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const unit = theme.sizes.base.pixels;

const styles = StyleSheet.create({
  column: { flex: 1, height: 44, marginHorizontal: unit * 5, marginBottom: unit * 2 },
  title: {
    textAlign: 'center',
    color: theme.colors.quorelPink.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  pill: {
    height: 22,
    borderRadius: 11,
    marginHorizontal: unit * 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgroundColor.hex,
  },
  value: {
    color: theme.colors.primaryText.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.medium.numerical,
  },
  plus: { width: unit * 40, height: unit * 10, marginTop: unit * 2, alignSelf: 'center' },
});

const statusKeys: Partial<Record<ReviewStatus, string>> = {
  [ReviewStatus.Blanked]: 'mainUserProfile.AgeUnconfirmed',
  [ReviewStatus.Rejected]: 'mainUserProfile.AgeUnconfirmed',
  [ReviewStatus.Pending]: 'mainUserProfile.UnderReview',
  [ReviewStatus.Accepted]: 'mainUserProfile.AgeConfirmed',
};

/** How far a woman's age check has come. Only Japan asks for it: elsewhere it counts as done. */
export function configureStatusLabel(
  gender: Gender | undefined,
  ageStatus: ReviewStatus | undefined,
  country: Country,
): string {
  if (gender !== Gender.Woman) return '';
  const status = isJapan(country) ? ageStatus : ReviewStatus.Accepted;
  const key = status && statusKeys[status];
  return key ? t(key) : '';
}

export interface StatusLabelProps {
  testID?: string;
  gender?: Gender;
  ageStatus?: ReviewStatus;
  country: Country;
  quorelPlusMember?: boolean;
}

export const StatusLabel = ({ testID, gender, ageStatus, country, quorelPlusMember }: StatusLabelProps) => (
  <View testID={testID} style={styles.column}>
    <Text style={styles.title}>{t('mainUserProfile.Status')}</Text>
    {quorelPlusMember ? (
      <Image source={quorelPlus} resizeMode="contain" style={styles.plus} accessibilityLabel="quorel plus" />
    ) : (
      <View style={styles.pill}>
        <Text style={styles.value}>{configureStatusLabel(gender, ageStatus, country)}</Text>
      </View>
    )}
  </View>
);
