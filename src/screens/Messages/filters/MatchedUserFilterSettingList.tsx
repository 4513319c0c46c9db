import { useMemo } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';
import filterOff from '@assets/images/matched_user_filter/filter_off.webp';
import filterOn from '@assets/images/matched_user_filter/filter_on.webp';

import { Gender } from '@/api/gender';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  saveSelectedFilters,
  saveTempSelectedToggleFilters,
  setIsVisibleMatchedUserFilterSettingModal,
  setTempModalFilters,
  updateCanDateToday,
} from '@/features/matchedUserFilterSetting/actions';
import { SearchFilterOptionsId as Id } from '@/features/matchedUserFilterSetting/records';
import { selectedFiltersSelector } from '@/features/matchedUserFilterSetting/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { theme, unit } from '@/theme/theme';

import { chipsOf, type Chip } from './chips';
import { showPlanAlert } from './plans';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  // As high as its chips, whatever the list below it needs.
  row: { flexGrow: 0, flexShrink: 0 },
  content: { alignItems: 'center', paddingHorizontal: 6 * unit },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  buttonImage: { width: 13 * unit, height: 13 * unit },
  /** A finger's height; the pill inside is lower. */
  chip: { height: 44, justifyContent: 'center', marginLeft: 3 * unit },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 15 * unit,
    maxWidth: 110 * unit,
    paddingHorizontal: 6 * unit,
    borderWidth: 1,
    borderRadius: 7.5 * unit,
    borderColor: colors.quorelPurple.hex,
  },
  pillOn: { borderColor: colors.white.hex, backgroundColor: colors.quorelPurple.hex },
  pillLocked: { borderColor: colors.disabled.hex },
  text: {
    flexShrink: 1,
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.smaller.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  textOn: { color: colors.white.hex },
  textLocked: { color: colors.greyText.hex },
  arrow: { width: 4 * unit, height: 4 * unit, marginLeft: 2 * unit },
});

/** These are open to everybody. */
const open: readonly Id[] = [Id.Age, Id.CanDateToday];

function isLockedSelector(state: RootState): boolean {
  const me = myProfileSelector(state);
  if (me?.gender === Gender.Man) return !me.goldChargingMember && !me.isVip;
  return me?.gender === Gender.Woman && !me.quorelPlusMember;
}

/** Above each list of the Talk tab: what narrows it, and the way to change that. */
export function MatchedUserFilterSettingList() {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(selectedFiltersSelector);
  const isMemberLocked = useAppSelector(isLockedSelector);
  const chips = useMemo(() => chipsOf(filters), [filters]);

  const isLocked = ({ item }: Chip) => isMemberLocked && !open.includes(item.id);
  const press = (chip: Chip) => {
    const { item, on } = chip;
    if (isLocked(chip)) return showPlanAlert();
    if (item.renderType === 'Dropdown') {
      dispatch(setTempModalFilters());
      dispatch(setIsVisibleMatchedUserFilterSettingModal(true, item));
      return undefined;
    }
    dispatch(saveTempSelectedToggleFilters(item.id));
    dispatch(saveSelectedFilters());
    // Whoever looks for a date today is free for one, too.
    if (item.id === Id.CanDateToday) dispatch(updateCanDateToday(!on));
    return undefined;
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      <Pressable
        accessibilityLabel={t('messageFilters.modal.Title')}
        chosen={chips.some(({ on }) => on)}
        onPress={() => dispatch(setIsVisibleMatchedUserFilterSettingModal(true))}
        style={styles.button}
      >
        <Image source={chips.some(({ on }) => on) ? filterOn : filterOff} style={styles.buttonImage} />
      </Pressable>
      {chips.map((chip) => (
        <Pressable
          key={chip.item.id}
          accessibilityLabel={chip.title}
          chosen={chip.on}
          onPress={() => press(chip)}
          style={styles.chip}
        >
          <View style={[styles.pill, chip.on && styles.pillOn, isLocked(chip) && styles.pillLocked]}>
            <Text
              numberOfLines={1}
              style={[styles.text, chip.on && styles.textOn, isLocked(chip) && styles.textLocked]}
            >
              {chip.title}
            </Text>
            {chip.item.renderType === 'Dropdown' && (
              <Image
                source={arrow}
                resizeMode="contain"
                tintColor={
                  (chip.on ? colors.white : isLocked(chip) ? colors.greyText : colors.quorelPurple).hex
                }
                style={styles.arrow}
              />
            )}
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
}
