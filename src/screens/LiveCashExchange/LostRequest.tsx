import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { checkCashTransfer } from '@/features/liveCashExchange/actions';
import type { LiveCashExchangeState } from '@/features/liveCashExchange/reducer';
import { totalAmountSelector } from '@/features/liveCashExchange/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledDoubt, StyledLine } from './styles';
import { ValueRow } from './ValueRow';

const text = (key: string) => t(`liveCash.confirmRequestForCash.${key}`);

interface LostRequestProps {
  doubt: NonNullable<LiveCashExchangeState['doubt']>;
}

/** The answer to a request was lost: what the member needs to see before she asks for the money again. */
export function LostRequest({ doubt }: LostRequestProps) {
  const dispatch = useAppDispatch();
  const cash = useAppSelector(myProfileSelector)?.cash;
  const pending = useAppSelector(totalAmountSelector);
  if (doubt !== 'checked') {
    return (
      <StyledDoubt>
        {doubt === 'checking' && <StyledLine>{text('Checking')}</StyledLine>}
        <MissingOptions
          isLoading={doubt === 'checking'}
          text={text('CheckFailed')}
          onRetry={() => dispatch(checkCashTransfer())}
        />
      </StyledDoubt>
    );
  }
  return (
    <StyledDoubt>
      <StyledLine>{text('Checked')}</StyledLine>
      <ValueRow label={t('liveCash.RemainCashCaption')} value={String(cash ?? '')} />
      <ValueRow label={text('Pending')} value={String(pending ?? '')} />
    </StyledDoubt>
  );
}
