import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { CountryCode } from '@/api/servers';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { setTempModalFilters, setTempSelectedFilters } from '@/features/searchFilter/actions';
import { searchFilterData, type SearchFilterItem } from '@/features/searchFilter/catalogue';
import { renderOptionHandler } from '@/features/searchFilter/filterTexts';
import { ComponentsMode, SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { GateExplanation } from '@/widgets/FilterOptions/GateExplanation';
import { alertOf, type Gate, type GateAlert } from '@/widgets/FilterOptions/gates';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { FilterPicker } from './FilterPicker';
import { Footer } from './Footer';
import { FreeWordRow } from './FreeWordRow';
import { PickerRow } from './PickerRow';
import {
  StyledScreen,
  StyledScroller,
  StyledSectionTitle,
  StyledSeparator,
} from '@/components/FilterRow/page';
import { TestId } from './testId';
import { ToggleRow } from './ToggleRow';

/** Whom a member searches for. Edits a copy, which counts once the member searches with it. */
export function SearchFilter() {
  const dispatch = useAppDispatch();
  const gender = useAppSelector(myProfileGenderSelector);
  const country = useUserCountry();
  const [picker, setPicker] = useState<{ item: SearchFilterItem; isOpen: boolean }>();
  const [alert, setAlert] = useState<GateAlert>();
  useKarteTracking(KarteView.userSearch);

  useLayoutEffect(() => {
    const startFromSaved = () => void dispatch(setTempSelectedFilters());
    startFromSaved();
    // Nothing that wasn't searched with stays, or the home would claim that it filters by it.
    return startFromSaved;
  }, [dispatch]);

  const open = useCallback(
    (item: SearchFilterItem) => {
      dispatch(setTempModalFilters());
      setPicker({ item, isOpen: true });
    },
    [dispatch],
  );
  const explain = useCallback(
    (item: SearchFilterItem, gate: Gate) => setAlert(alertOf(item.id, gate, myProfileSelector(getState()))),
    [],
  );

  const draw = (item: SearchFilterItem) => {
    const { id, itemName, renderType, sexType } = item;
    const isUnknownHere = id === Id.MovieRegistered && country === CountryCode.ID;
    if (!renderOptionHandler(gender, sexType) || isUnknownHere) return null;
    const props = { item, onClosed: explain };
    const key = `${itemName}-${id}`;
    if (renderType === ComponentsMode.Toggle) return <ToggleRow key={key} {...props} />;
    if (renderType === ComponentsMode.Dropdown) return <PickerRow key={key} {...props} onOpen={open} />;
    return <FreeWordRow key={key} {...props} />;
  };

  return (
    <StyledScreen>
      <StyledScroller testID={TestId.SearchFiltersWrapper}>
        {searchFilterData.map(({ id, group, sexTypeGroup, data }) => {
          const isForViewer = renderOptionHandler(gender, sexTypeGroup);
          return (
            <View key={`${id}-${sexTypeGroup}`}>
              {isForViewer && group !== '' && (
                <StyledSectionTitle accessibilityRole="header">{group}</StyledSectionTitle>
              )}
              {data.map(draw)}
              {isForViewer && id !== Id.StatusGroup && <StyledSeparator />}
            </View>
          );
        })}
      </StyledScroller>
      <Footer />
      {picker && <FilterPicker {...picker} onClose={() => setPicker({ ...picker, isOpen: false })} />}
      <GateExplanation alert={alert} onClose={() => setAlert(undefined)} />
    </StyledScreen>
  );
}

export const SearchFilterOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  headerTitleAlign: 'center',
  title: t('searchFilter.ScreenHeaderName'),
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseButton} />,
});
