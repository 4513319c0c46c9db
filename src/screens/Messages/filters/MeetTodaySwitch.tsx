import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeptRoom } from '@/components/FrontView/KeptRoom';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { fetchCanDateToday, updateCanDateToday } from '@/features/matchedUserFilterSetting/actions';
import { canDateTodaySelector } from '@/features/matchedUserFilterSetting/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { floating } from '../floating';

const { colors } = theme;

const styles = StyleSheet.create({
  free: { backgroundColor: colors.lightGreen.hex },
  track: { width: 15 * unit, height: 9 * unit, padding: unit, borderRadius: 4.5 * unit },
  thumb: { width: 7 * unit, height: 7 * unit, borderRadius: 3.5 * unit, backgroundColor: colors.white.hex },
});
const off = { backgroundColor: colors.toggleSwitchBackgroundInactive.hex };
const on = { backgroundColor: colors.online.hex, alignItems: 'flex-end' } as const;

/** Tells others that the member is free for a date today. The whole pill is the switch. */
export function MeetTodaySwitch() {
  const dispatch = useAppDispatch();
  const isFree = useAppSelector(canDateTodaySelector);
  useFocusEffect(useCallback(() => void dispatch(fetchCanDateToday()), [dispatch]));
  const label = t('messageFilters.MeetToday');
  return (
    <KeptRoom isEmpty={isFree === undefined}>
      <Pressable
        role="switch"
        aria-checked={isFree === true}
        accessibilityLabel={label}
        onPress={() => dispatch(updateCanDateToday(!isFree))}
        style={[floating.pill, isFree && styles.free]}
      >
        <Text style={floating.label}>{label}</Text>
        <View style={[styles.track, isFree ? on : off]}>
          <View style={styles.thumb} />
        </View>
      </Pressable>
    </KeptRoom>
  );
}
