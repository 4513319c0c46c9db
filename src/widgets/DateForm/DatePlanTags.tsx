import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { Tag } from '@/components/Tag/Tag';
import { fetchDatePlanRequested } from '@/features/meetUp/masters/actions';
import { dateMastersRequestingSelector, datePlanSelector } from '@/features/meetUp/masters/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { StyledTags } from './styles';

interface DatePlanTagsProps {
  planId: number | undefined;
  onChange: (planId: number) => void;
}

/** What can be done on a date. Its form asks for the plans when it opens. */
export function DatePlanTags({ planId, onChange }: DatePlanTagsProps) {
  const dispatch = useAppDispatch();
  const plans = useAppSelector(datePlanSelector);
  const isLoading = useAppSelector(dateMastersRequestingSelector);
  if (!plans?.length) {
    return <MissingOptions isLoading={isLoading} onRetry={() => dispatch(fetchDatePlanRequested())} />;
  }
  return (
    <StyledTags>
      {plans
        .filter(({ enabled }) => enabled)
        .map(({ id, name }) => (
          <Tag
            key={id}
            text={name}
            selected={id === planId}
            notSelectedTextColor={theme.colors.placeholder.hex}
            onPress={() => onChange(id)}
          />
        ))}
    </StyledTags>
  );
}
