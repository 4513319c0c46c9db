import { useEffect } from 'react';

import { ReviewStatus } from '@/api/reviewStatus';
import { flowHeader } from '@/components/GoBackCloseButton/flowHeader';
import { statusRequested } from '@/features/ageCertification/actions';
import { statusFailedSelector, statusSelector } from '@/features/ageCertification/selectors';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { ReviewedScreen } from '@/widgets/ReviewedScreen/ReviewedScreen';

import { AgeForm } from './AgeForm';
import { TestId } from './testId';

const notice = (name: string) => t(`ageCertification.notification.${name}`);

/** Members prove that they are of age before they write to anybody. */
export function AgeCertification() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(statusSelector);
  const hasFailed = useAppSelector(statusFailedSelector);
  const isAccepted = status === ReviewStatus.Accepted;

  useKarteTracking(KarteView.ageCertificationEdit);
  useEffect(() => {
    dispatch(fetchMyProfileRequested());
    dispatch(statusRequested());
  }, [dispatch]);
  useEffect(() => {
    if (isAccepted) Karte.track(KarteEvent.sendAgeConfirmed);
  }, [isAccepted]);

  return (
    <ReviewedScreen
      testID={TestId.NotificationWrapper}
      status={status}
      hasFailed={hasFailed}
      onRetry={() => dispatch(statusRequested())}
      accepted={{ title: notice('accepted.Title') }}
      waiting={{ title: notice('pending.Title'), body: notice('pending.Body') }}
    >
      <AgeForm />
    </ReviewedScreen>
  );
}

export const AgeCertificationOptions = flowHeader(
  'ageCertification.navigationHeaderTitle.AgeCertification',
  TestId.Close,
);
