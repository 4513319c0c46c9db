import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { fetchCanDateToday, updateCanDateToday } from '@/features/matchedUserFilterSetting/actions';
import { canDateTodaySelector } from '@/features/matchedUserFilterSetting/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  pill: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2 * unit,
    marginTop: 4 * unit,
    paddingHorizontal: 6 * unit,
    paddingVertical: 3 * unit,
    borderRadius: 11 * unit,
    backgroundColor: colors.online.hex,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
  },
  besideEachOther: { flexDirection: 'row-reverse', gap: 4 * unit },
  track: { width: 17 * unit, height: 10 * unit, padding: unit, borderRadius: 5 * unit },
  thumb: { width: 8 * unit, height: 8 * unit, borderRadius: 4 * unit, backgroundColor: colors.white.hex },
  // Dark, as white can't be read on this green.
  label: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.smallest.pixels,
    fontWeight: fontWeights.medium.numerical,
    textAlign: 'center',
  },
});
const off = { backgroundColor: colors.darkGray.rgba(0.4) };
const on = { backgroundColor: colors.quorelPurple.hex, alignItems: 'flex-end' } as const;

/** Tells others that the member is free for a date today. The whole pill is the switch. */
export function MeetTodaySwitch({ gender }: { gender?: Gender | null }) {
  const dispatch = useAppDispatch();
  const isFree = useAppSelector(canDateTodaySelector);
  useEffect(() => void dispatch(fetchCanDateToday()), [dispatch]);
  const label = t('messageFilters.MeetToday');
  return (
    <Pressable
      role="switch"
      aria-checked={isFree}
      accessibilityLabel={label}
      onPress={() => dispatch(updateCanDateToday(!isFree))}
      style={[styles.pill, gender !== Gender.Man && styles.besideEachOther]}
    >
      <View style={[styles.track, isFree ? on : off]}>
        <View style={styles.thumb} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}
