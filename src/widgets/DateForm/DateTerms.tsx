import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import {
  fetchDateBudgetRequested,
  fetchDatePlanRequested,
  fetchInstantDateAreaRequested,
} from '@/features/meetUp/masters/actions';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { DateBudgetSelect } from './DateBudgetSelect';
import { DatePlanTags } from './DatePlanTags';
import { SelectNumberOfPeople } from './SelectNumberOfPeople';
import { StyledSubtitle, StyledTitle } from './styles';

const styles = StyleSheet.create({ plans: { marginTop: 8 * unit } });

export interface Terms {
  planId?: number;
  budgetId?: number;
  manCount: number;
  womanCount: number;
}

interface DateTermsProps {
  terms: Terms;
  onChange: (news: Partial<Terms>) => void;
}

/** What a date is to be like, for how many, and what it may cost. */
export function DateTerms({ terms, onChange }: DateTermsProps) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(fetchInstantDateAreaRequested());
    dispatch(fetchDatePlanRequested());
    dispatch(fetchDateBudgetRequested());
  }, [dispatch]);
  return (
    <>
      <StyledTitle>{t('instantDatePost.Overview')}</StyledTitle>
      <View style={styles.plans}>
        <DatePlanTags planId={terms.planId} onChange={(planId) => onChange({ planId })} />
      </View>
      <SelectNumberOfPeople
        manCount={terms.manCount}
        womanCount={terms.womanCount}
        onChangeValue={({ gender, value }) =>
          onChange(gender === Gender.Man ? { manCount: value } : { womanCount: value })
        }
      />
      <StyledSubtitle>{t('instantDatePost.Budget')}</StyledSubtitle>
      <DateBudgetSelect budgetId={terms.budgetId} onChange={(budgetId) => onChange({ budgetId })} />
    </>
  );
}
