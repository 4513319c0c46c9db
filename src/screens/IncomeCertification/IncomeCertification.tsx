/*
 * Opens the income certification and hands its review status to `ReviewedScreen`, with the form as
 * its child. On mount it requests the member's profile, and the status too if none is known; a
 * retry requests the status again.
 */
import { useEffect, useEffectEvent } from 'react';

import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import { statusRequested } from '@/features/incomeCertification/actions';
import { statusFailedSelector, statusSelector } from '@/features/incomeCertification/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ReviewedScreen } from '@/widgets/ReviewedScreen/ReviewedScreen';

import { IncomeForm } from './IncomeForm';

/** Members prove what they earn, if they like to. */
export function IncomeCertification() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(statusSelector);
  const hasFailed = useAppSelector(statusFailedSelector);

  const ask = () => dispatch(statusRequested());
  // My Page asks at each visit; a link may lead here before there was one.
  const askIfUnknown = useEffectEvent(() => status === null && ask());
  // `askIfUnknown` is an effect event, so it sees the current status without being a dependency.
  // With `status` as a dependency, its arrival would run the effect again and fetch the profile a
  // second time.
  useEffect(() => {
    dispatch(fetchMyProfileRequested());
    askIfUnknown();
  }, [dispatch]);

  return (
    <ReviewedScreen
      status={status}
      hasFailed={hasFailed}
      onRetry={ask}
      accepted={{ title: t('incomeCertification.Completed') }}
      waiting={{ title: t('incomeCertification.PendingTitle'), body: t('incomeCertification.PendingBody') }}
    >
      <IncomeForm />
    </ReviewedScreen>
  );
}

/**
 * Built once, when the module loads, from a translation key rather than a translated text.
 */
export const IncomeCertificationOptions = flowHeader('incomeCertification.HeaderTitle', 'IncomeCertClose');
