import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { FilterFooter } from '@/components/FilterFooter/FilterFooter';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import {
  StyledScreen,
  StyledScroller,
  StyledSectionTitle,
  StyledSeparator,
} from '@/components/FilterRow/page';
import { ChoiceFilterRow } from '@/components/FilterRow/FilterRow';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { KarteView } from '@/features/karte/views';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { meetUpListRequested, resetMeetUpList } from '@/features/meetUp/list/actions';
import {
  clearTempFreeWritingMeetUpSelectedFilters,
  clearTempMeetUpModalFilters,
  clearTempMeetUpSelectedFilters,
  resetSpecificMeetUpTempModalFilter,
  saveMeetUpSelectedFilters,
  saveMeetUpTempModalFilters,
  saveMeetUpTempModalRangeFilters,
  saveTempFreeWritingMeetUpSelectedFilters,
  saveTempMeetUpSelectedFilters,
  setMeetUpTempSelectedFilters,
  setTempMeetUpModalFilters,
} from '@/features/meetUpSelectedFilters/actions';
import {
  freewritingSelector,
  tempMeetUpModalFiltersSelector,
  tempMeetUpSelectedFiltersSelector,
} from '@/features/meetUpSelectedFilters/selectors';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/filters';
import { selectedFiltersValue } from '@/features/searchFilter/filterTexts';
import { searchFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { AccessFrom } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { FilterOptions } from '@/widgets/FilterOptions/FilterOptions';
import { FreeWordRow } from '@/widgets/FilterOptions/FreeWordRow';
import { GateExplanation } from '@/widgets/FilterOptions/GateExplanation';
import { alertOf, useGate, type GateAlert } from '@/widgets/FilterOptions/gates';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { meetUpSearchFilterData, type MeetUpFilterItem } from './catalogue';

/** Its elements have the names that those of the search's filters have. */
const TestId = {
  SearchFiltersWrapper: 'SearchFiltersWrapper',
  /** Followed by a hyphen and the filter's id. */
  StyledOptionWrapper: 'StyledOptionWrapper',
  CloseButton: 'CloseSearchFiltersCrossButton',
} as const;

interface ChoiceRowProps {
  item: MeetUpFilterItem;
  onOpen: () => void;
}

function ChoiceRow({ item, onOpen }: ChoiceRowProps) {
  const entry = useAppSelector(tempMeetUpSelectedFiltersSelector)?.[item.id];
  return (
    <ChoiceFilterRow
      name={item.itemName}
      value={entry && selectedFiltersValue(entry, item.isRangePicker)}
      onPress={onOpen}
      testID={`${TestId.StyledOptionWrapper}-${item.id}`}
    />
  );
}

function WordRow({ item, onClosed }: { item: MeetUpFilterItem; onClosed: (alert: GateAlert) => void }) {
  const dispatch = useAppDispatch();
  const { text } = useAppSelector(freewritingSelector);
  const gate = useGate(item);
  const explain = () =>
    gate && onClosed(alertOf(item.id, gate, myProfileSelector(getState()), AccessFrom.BeforeGold));
  return (
    <FreeWordRow
      itemName={item.itemName}
      text={text}
      explain={gate && explain}
      onChangeText={(word) => dispatch(saveTempFreeWritingMeetUpSelectedFilters(word))}
      onClearText={() => dispatch(clearTempFreeWritingMeetUpSelectedFilters())}
    />
  );
}

/** What the meet-up board is narrowed to. Edits a copy, which counts once the member searches with it. */
export function MeetUpSearchFilter() {
  const dispatch = useAppDispatch();
  const [picker, setPicker] = useState<{ item: MeetUpFilterItem; isOpen: boolean }>();
  const [alert, setAlert] = useState<GateAlert>();
  const masters = useAppSelector(searchFiltersSelector);
  const chosen = useAppSelector(tempMeetUpModalFiltersSelector);
  useKarteTracking(KarteView.bulletinBoardSearch);
  useLayoutEffect(() => void dispatch(setMeetUpTempSelectedFilters()), [dispatch]);

  const open = (item: MeetUpFilterItem) => {
    dispatch(setTempMeetUpModalFilters());
    setPicker({ item, isOpen: true });
  };
  const close = () => {
    setPicker((last) => last && { ...last, isOpen: false });
    dispatch(clearTempMeetUpModalFilters());
  };
  const search = () => {
    dispatch(resetMeetUpList());
    dispatch(saveMeetUpSelectedFilters());
    dispatch(meetUpListRequested());
    navigateTo(RouteName.BulletinBoard);
  };
  return (
    <StyledScreen>
      <StyledScroller testID={TestId.SearchFiltersWrapper}>
        {meetUpSearchFilterData.map(({ id, group, data }) => (
          <View key={id}>
            <StyledSectionTitle accessibilityRole="header">{group}</StyledSectionTitle>
            {data.map((item) =>
              item.id === Id.FreeWriting ? (
                <WordRow key={item.id} item={item} onClosed={setAlert} />
              ) : (
                <ChoiceRow key={item.id} item={item} onOpen={() => open(item)} />
              ),
            )}
            {id !== Id.StatusGroup && <StyledSeparator />}
          </View>
        ))}
      </StyledScroller>
      <FilterFooter onReset={() => dispatch(clearTempMeetUpSelectedFilters())} onSearch={search} />
      <FootSpace />
      {picker && (
        <FilterOptions
          item={picker.item}
          isOpen={picker.isOpen}
          options={masters?.[picker.item.id]}
          chosen={chosen?.[picker.item.id]}
          onChoose={(optionId, name, isSingle) =>
            dispatch(saveMeetUpTempModalFilters(picker.item.id, optionId, name, isSingle))
          }
          onChooseRange={(range) => dispatch(saveMeetUpTempModalRangeFilters(picker.item.id, range))}
          onDone={() => {
            dispatch(saveTempMeetUpSelectedFilters());
            close();
          }}
          onCancel={close}
          onReset={() => dispatch(resetSpecificMeetUpTempModalFilter(picker.item.id))}
        />
      )}
      <GateExplanation alert={alert} onClose={() => setAlert(undefined)} />
    </StyledScreen>
  );
}

export const MeetUpSearchFilterOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  headerTitleAlign: 'center',
  title: t('searchFilter.ScreenHeaderName'),
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseButton} />,
});
