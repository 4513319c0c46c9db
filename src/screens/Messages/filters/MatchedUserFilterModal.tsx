import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import goldVip from '@assets/images/matched_user_filter/gold_vip.webp';
import quorelPlus from '@assets/icons/quorel_plus_icon.webp';

import { Gender } from '@/api/gender';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { FilterFooter } from '@/components/FilterFooter/FilterFooter';
import { ChoiceFilterRow, SwitchFilterRow } from '@/components/FilterRow/FilterRow';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  clearTempSelectedFilters,
  resetSpecificTempModalFilter,
  saveSelectedFilters,
  saveTempModalFilters,
  saveTempModalRangeFilters,
  saveTempSelectedFilters,
  saveTempSelectedToggleFilters,
  setIsVisibleMatchedUserFilterSettingModal,
  setTempModalFilters,
  setTempSelectedFilters,
} from '@/features/matchedUserFilterSetting/actions';
import { filterItems, type FilterItem } from '@/features/matchedUserFilterSetting/catalogue';
import {
  isVisibleMatchedUserFilterSettingModalSelector,
  matchedUserFilterSettingFilterItemSelector,
  tempModalFiltersSelector,
  tempSelectedFiltersSelector,
} from '@/features/matchedUserFilterSetting/selectors';
import { selectedFiltersValue } from '@/features/searchFilter/filterTexts';
import type { FilterOptions as Options } from '@/features/searchFilter/records';
import { searchFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { FilterOptions } from '@/widgets/FilterOptions/FilterOptions';

import { isEnabled, showPlanAlert } from './plans';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10 * unit,
    paddingBottom: 5 * unit,
  },
  title: {
    flex: 1,
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  badge: { width: 34 * unit, height: 11 * unit },
  rows: { flex: 1 },
});

interface FilterRowsProps {
  onOpen: (item: FilterItem) => void;
  onLeave: () => void;
}

/** What this member can narrow the lists by. */
function FilterRows({ onOpen, onLeave }: FilterRowsProps) {
  const dispatch = useAppDispatch();
  const me = useAppSelector(myProfileSelector);
  const chosen = useAppSelector(tempSelectedFiltersSelector);
  return filterItems
    .filter(({ gender }) => !gender || gender === me?.gender)
    .map((item) => {
      const { id, itemName, renderType, isRangePicker } = item;
      const entry = chosen?.[id];
      const canUse = isEnabled(item, me);
      const explain = canUse ? undefined : () => showPlanAlert(onLeave);
      const row = { name: itemName, isFaint: !canUse };
      return renderType === 'Toggle' ? (
        <SwitchFilterRow
          key={id}
          {...row}
          id={id}
          isOn={entry !== undefined}
          onPress={explain}
          onToggle={explain ?? (() => dispatch(saveTempSelectedToggleFilters(id)))}
        />
      ) : (
        <ChoiceFilterRow
          key={id}
          {...row}
          value={entry && selectedFiltersValue(entry, isRangePicker)}
          onPress={explain ?? (() => onOpen(item))}
        />
      );
    });
}

/** Narrows the lists of the Talk tab: by all there is, or by the one filter whose chip was pressed. */
export function MatchedUserFilterModal() {
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  const isVisible = useAppSelector(isVisibleMatchedUserFilterSettingModalSelector);
  const onlyItem = useAppSelector(matchedUserFilterSettingFilterItemSelector);
  const masters = useAppSelector(searchFiltersSelector) as Partial<Record<string, Options>> | undefined;
  const choices = useAppSelector(tempModalFiltersSelector);
  const isMan = useAppSelector((state) => myProfileSelector(state)?.gender === Gender.Man);

  // The options stay on the screen until their sheet has gone.
  const [item, setItem] = useState(onlyItem);
  const [isChoosing, setChoosing] = useState(false);
  if (onlyItem && onlyItem !== item) setItem(onlyItem);

  const hide = () => void dispatch(setIsVisibleMatchedUserFilterSettingModal(false));
  const apply = () => {
    dispatch(saveSelectedFilters());
    hide();
  };
  const discard = () => {
    dispatch(setTempSelectedFilters());
    hide();
  };
  const open = (chosen: FilterItem) => {
    dispatch(setTempModalFilters());
    setItem(chosen);
    setChoosing(true);
  };
  const closeOptions = () => {
    setChoosing(false);
    if (onlyItem) apply();
  };
  const title = t('messageFilters.modal.Title');

  return (
    <>
      <BottomSheet
        isVisible={isVisible && !onlyItem}
        name={title}
        height={window.height * 0.85}
        hasGrip
        onDismiss={discard}
        onPressBeside={apply}
      >
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Image source={isMan ? goldVip : quorelPlus} resizeMode="contain" style={styles.badge} />
        </View>
        <SheetScrollView style={styles.rows}>
          <FilterRows onOpen={open} onLeave={discard} />
        </SheetScrollView>
        <FilterFooter onReset={() => dispatch(clearTempSelectedFilters())} onSearch={apply} />
      </BottomSheet>
      {item && (
        <FilterOptions
          item={item}
          isOpen={isVisible && (isChoosing || onlyItem !== undefined)}
          options={masters?.[item.id]}
          chosen={choices?.[item.id]}
          onChoose={(...choice) => dispatch(saveTempModalFilters(item.id, ...choice))}
          onChooseRange={(range) => dispatch(saveTempModalRangeFilters(item.id, range))}
          onReset={() => dispatch(resetSpecificTempModalFilter(item.id))}
          onDone={() => {
            dispatch(saveTempSelectedFilters());
            closeOptions();
          }}
          onCancel={closeOptions}
        />
      )}
    </>
  );
}
