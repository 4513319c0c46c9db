import type { ReactNode } from 'react';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { fetchLiveInfoRequested } from '@/features/liveCashExchange/actions';
import type { LiveInfoTransferRequest } from '@/features/liveCashExchange/records';
import {
  hasFailedLiveInfoSelector,
  liveInfoTransferRequestSelector,
} from '@/features/liveCashExchange/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface TermsProps {
  children: (terms: LiveInfoTransferRequest) => ReactNode;
}

/** What can only be said once the terms are known. */
export function Terms({ children }: TermsProps) {
  const dispatch = useAppDispatch();
  const terms = useAppSelector(liveInfoTransferRequestSelector);
  const hasFailed = useAppSelector(hasFailedLiveInfoSelector);
  if (terms) return children(terms);
  return (
    <MissingOptions
      isLoading={!hasFailed}
      text={t('liveCash.TermsMissing')}
      onRetry={() => dispatch(fetchLiveInfoRequested())}
    />
  );
}
