/*
 * Draws one mission as an icon, its texts with progress and time left, and a button while it isn't
 * cleared. What the button says depends on the mission's call-to-action type, and pressing it
 * hands the mission and the member's gender to missionLink. The row holds no state of its own, so
 * all it shows comes from the record.
 */
import { StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { missionLink } from '@/features/missionList/missionLink';
import type { UserMissionRecord } from '@/features/missionList/records';
import { daysLeft } from '@/features/missionList/timeLeft';
import { t } from '@/localization/translate';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { MissionIcon } from '@/widgets/Missions/MissionIcon';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6 * unit,
    paddingHorizontal: 8 * unit,
    borderBottomWidth: 0.6,
    borderBottomColor: colors.dividerColor.hex,
  },
  texts: { flex: 1, marginHorizontal: 6 * unit },
  title: { fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
  small: { marginTop: unit, color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 6 * unit,
    borderRadius: 22,
    backgroundColor: colors.quorelPurple.hex,
  },
  buttonText: {
    color: colors.white.hex,
    fontSize: fontSizes.smaller.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

/**
 * Partial, so that a lookup counts as possibly undefined and the type checker demands the
 * fallback.
 */
const ctaKeys: Partial<Record<string, string>> = { challenge: 'Challenge', show_detail: 'Detail' };

/** What a mission's button says; nothing for a kind that this version doesn't know. */
export function buttonTextByCta(ctaType: string): string {
  const key = ctaKeys[ctaType];
  // "show_detail" becomes the text of mission.Detail. An unlisted type gives an empty string,
  // which callers can replace with a text of their own.
  return key ? t(`mission.${key}`) : '';
}

/**
 * With value 2 and count 5 the subtitle ends in "(2/5)". The gender is read from the store at the
 * press, so the row doesn't render again when the profile changes.
 */
export function MissionRowCell({ userMission }: { userMission: UserMissionRecord }) {
  const { cleared, limit_date, mission, value } = userMission;
  // The line below is left out for undefined only, so a mission with 0 days left still shows its
  // number.
  const days = daysLeft(limit_date);
  // When this is empty, the button and its accessibility label both use "see more" instead, so the
  // button never stands without words. The label adds the mission's title, which tells the buttons
  // of several rows apart.
  const buttonText = buttonTextByCta(mission.cta_type);
  return (
    <View style={styles.row}>
      <MissionIcon userMission={userMission} size={26 * unit} />
      <View style={styles.texts}>
        <Text {...balanced} style={styles.title}>
          {mission.title}
        </Text>
        <Text style={styles.small}>{`${mission.subtitle} (${value}/${mission.count})`}</Text>
        {days !== undefined && (
          <Text style={styles.small}>{t('mission.RemainDate', { date: String(days) })}</Text>
        )}
      </View>
      {!cleared && (
        <Pressable
          accessibilityLabel={`${buttonText || t('common.SeeMore')}, ${mission.title}`}
          style={styles.button}
          onPress={() => void missionLink(myProfileGenderSelector(getState()), mission)}
        >
          <Text style={styles.buttonText}>{buttonText || t('common.SeeMore')}</Text>
        </Pressable>
      )}
    </View>
  );
}
