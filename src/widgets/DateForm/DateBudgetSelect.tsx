import { useState } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { fetchDateBudgetRequested } from '@/features/meetUp/masters/actions';
import { dateBudgetSelector, dateMastersRequestingSelector } from '@/features/meetUp/masters/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { FormSelect } from './FormSelect';

interface DateBudgetSelectProps {
  budgetId: number | undefined;
  onChange: (budgetId: number) => void;
}

/** What a date may cost. Its form asks for the budgets when it opens. */
export function DateBudgetSelect({ budgetId, onChange }: DateBudgetSelectProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const budgets = useAppSelector(dateBudgetSelector);
  const isLoading = useAppSelector(dateMastersRequestingSelector);
  const title = t('instantDatePost.Budget');
  if (!budgets?.length) {
    return <MissingOptions isLoading={isLoading} onRetry={() => dispatch(fetchDateBudgetRequested())} />;
  }
  return (
    <>
      <FormSelect
        name={title}
        value={budgets.find(({ id }) => id === budgetId)?.name}
        onPress={() => setOpen(true)}
      />
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={title}
        isCancelButtonVisible
        onCancelModalHandler={() => setOpen(false)}
      >
        <SelectableList
          selectableListDataType={SelectableListDataType.MeetUpPost}
          data={budgets}
          onValueChange={({ id }) => {
            setOpen(false);
            onChange(id);
          }}
        />
      </BottomPopUpModule>
    </>
  );
}
