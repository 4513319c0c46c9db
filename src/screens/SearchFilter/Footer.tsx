/*
 * Offers reset and search below the filters. Reset clears only the choices on the screen, while
 * search makes them the saved filters and goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FilterFooter } from '@/components/FilterFooter/FilterFooter';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { clearTempSelectedFilters, saveSelectedFilters } from '@/features/searchFilter/actions';
import { clearTempSeachResult } from '@/features/searchResult/actions';
import { useAppDispatch } from '@/store/hooks';

export function Footer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Never set back to false, since the search leaves the screen. FilterFooter gets it so that a
  // second press does not search again.
  const [isLeaving, setLeaving] = useState(false);
  // The old results go before the new filters are saved, and the screen is left last.
  const search = () => {
    setLeaving(true);
    // In one go, so that no list starts again with the old filters.
    dispatch(clearTempSeachResult());
    dispatch(saveSelectedFilters());
    navigation.goBack();
  };
  return (
    <>
      <FilterFooter
        isLeaving={isLeaving}
        onReset={() => dispatch(clearTempSelectedFilters())}
        onSearch={search}
      />
      <FootSpace />
    </>
  );
}
