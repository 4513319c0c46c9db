import { StyleSheet, View } from 'react-native';

import manIcon from '@assets/icons/meet-up-post/man.webp';
import womanIcon from '@assets/icons/meet-up-post/woman.webp';

import { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  poster: { flexDirection: 'row', alignItems: 'center', gap: 5 * unit, minHeight: 32 * unit },
  name: { flex: 1, fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 * unit, marginTop: 3 * unit },
  title: { width: '38%', color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  value: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 16 * unit,
    paddingHorizontal: 5 * unit,
    paddingVertical: 2 * unit,
    borderRadius: 8 * unit,
    backgroundColor: colors.chatMessageBackgroundFromMe.hex,
  },
  text: { fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical, textAlign: 'center' },
  icon: { width: 9 * unit, height: 9 * unit },
});

interface InstantDateDetailsProps {
  offer: InstantDate;
  onPressPoster?: () => void;
}

/** Who wants to meet right now, where, and what for. */
export function InstantDateDetails({ offer, onPressPoster }: InstantDateDetailsProps) {
  const { profile, manCount, womanCount } = offer;
  const line = memberLine({ ...profile, city: profile.profAddress });
  const row = (title: string, name: string) => (
    <View style={styles.row}>
      <Text {...balanced} style={styles.title}>
        {t(`instantDate.${title}`)}
      </Text>
      <View style={styles.value}>
        <Text {...balanced} style={styles.text}>
          {name}
        </Text>
      </View>
    </View>
  );
  return (
    <View>
      <Pressable
        accessibilityLabel={line}
        disabled={!onPressPoster}
        onPress={onPressPoster}
        style={styles.poster}
      >
        <Portrait
          imageUrl={profile.profileImage ? { uri: profile.profileImage } : undefined}
          gender={Gender.Man}
          age={profile.age ?? undefined}
          userId={profile.userId}
          side={30 * unit}
        />
        <Text {...balanced} numberOfLines={2} adjustsFontSizeToFit style={styles.name}>
          {line}
        </Text>
      </Pressable>
      {row('Area', offer.dateArea.name)}
      <View style={styles.row}>
        <Text style={styles.title}>{t('instantDate.NumberOfPeople')}</Text>
        <View style={styles.value}>
          <Image accessible source={manIcon} style={styles.icon} accessibilityLabel={t('meetUp.Men')} />
          <Text style={styles.text}>{manCount}：</Text>
          <Image accessible source={womanIcon} style={styles.icon} accessibilityLabel={t('meetUp.Women')} />
          <Text style={styles.text}>{womanCount}</Text>
        </View>
      </View>
      {row('DatePlan', offer.datePlan.name)}
      {row('DateBudget', offer.dateBudget.name)}
    </View>
  );
}
