import { useState } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { filtersFetchRequested } from '@/features/searchFilter/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/filters';
import type { FilterOptions } from '@/features/searchFilter/records';
import { searchFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FormSelect } from '@/widgets/DateForm/FormSelect';

import { TestId } from './testId';

export interface ChosenPrefecture {
  id: number;
  name: string;
}

const most = 3;

/** The options in rising order of their ids, with ticks. */
export const getMasterWithSelected = (master: FilterOptions | undefined, ids: readonly number[]) =>
  Object.values(master ?? {}).map((option) => ({ ...option, isSelected: ids.includes(option.id) }));

interface PrefectureSelectProps {
  /** In the order in which they were chosen. */
  chosen: readonly ChosenPrefecture[];
  onChange: (chosen: ChosenPrefecture[]) => void;
}

/** Where the date may be, in up to three prefectures. */
export function PrefectureSelect({ chosen, onChange }: PrefectureSelectProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const master = useAppSelector(searchFiltersSelector)?.[SearchFilterOptionsId.LivesIn];
  const isLoading = useAppSelector(({ searchFilter }) => searchFilter.requesting);
  const ids = chosen.map(({ id }) => id);
  const close = () => setOpen(false);
  return (
    <>
      <FormSelect
        name={t('meetUpPost.Prefecture')}
        value={chosen.map(({ name }) => name).join(t('meetUpPost.Separator')) || undefined}
        onPress={() => setOpen(true)}
        testID={TestId.PrefectureSelect}
      />
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={t('meetUpPost.SelectPrefecturesTitle')}
        isDoneButtonVisible
        onDoneModalHandler={close}
        onCancelModalHandler={close}
      >
        {master ? (
          <SelectableList
            selectableListDataType={SelectableListDataType.MeetUpPost}
            data={getMasterWithSelected(master, ids)}
            selectableMaxCount={most}
            onValueChange={({ id, name }) =>
              onChange(ids.includes(id) ? chosen.filter((one) => one.id !== id) : [...chosen, { id, name }])
            }
            testID={TestId.SelectableList}
          />
        ) : (
          <MissingOptions isLoading={isLoading} onRetry={() => dispatch(filtersFetchRequested())} />
        )}
      </BottomPopUpModule>
    </>
  );
}
