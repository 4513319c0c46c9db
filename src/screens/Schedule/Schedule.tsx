/*
 * Loads one date through the store and picks the view that fits its state: `Choose`, `Detail`, a
 * notice that it is gone, or `Post`. `OpenSchedule` builds its request once, dispatches it after
 * mounting and shows a spinner until the store names that same request and is no longer fetching.
 * The `key` made from the route's params remounts it when they change, which leads to a new
 * request. `clock` can be passed in to fix the time from outside.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import dayjs, { type Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';

import appointment from '@assets/icons/empty_view/appointment.webp';

import { EmptyView } from '@/components/EmptyView/EmptyView';
import { FailedView } from '@/components/EmptyView/FailedView';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { fetchActiveScheduleRequested, fetchScheduleRequested } from '@/features/schedule/actions';
import {
  failedSelector,
  questionSelector,
  requestingSelector,
  scheduleSelector,
} from '@/features/schedule/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Choose } from './Choose';
import { Detail } from './Detail';
import { leave } from './Frame';
import { Post, type PostProps } from './Post';
import { StyledCentre, StyledScreen } from './styles';
import { useScheduleScreenStatus } from './useScheduleScreenStatus';

interface OpenScheduleProps extends PostProps {
  scheduleId?: number;
  clock: () => Dayjs;
}

function OpenSchedule({ scheduleId, targetUserId, ...given }: OpenScheduleProps) {
  const dispatch = useAppDispatch();
  // Kept in state so that the object stays the same over renders: the check below compares by
  // identity, and a request built anew on each render would not match and would be dispatched
  // again and again.
  const [question] = useState(() =>
    scheduleId ? fetchScheduleRequested(scheduleId) : fetchActiveScheduleRequested(targetUserId),
  );
  const isAsked = useAppSelector(questionSelector) === question;
  const isFetching = useAppSelector(requestingSelector);
  const hasFailed = useAppSelector(failedSelector);
  const schedule = useAppSelector(scheduleSelector);
  const { isChoose, isDetail, ...states } = useScheduleScreenStatus(given.clock);

  useEffect(() => void dispatch(question), [dispatch, question]);

  // What the store holds before that may be old, or about somebody else.
  if (!isAsked || isFetching) {
    return (
      <StyledCentre>
        <Spinner size="large" />
      </StyledCentre>
    );
  }
  if (hasFailed) return <FailedView imageSource={appointment} onRetry={() => dispatch(question)} />;
  // Goes before `isDetail` because both can hold: an offer of the other member whose times are
  // over is still shown as one to answer.
  if (isChoose) return <Choose clock={given.clock} />;
  if (isDetail) return <Detail {...states} />;
  // With nothing in the store, `Post` is reached just for a `targetUserId` without a `scheduleId`.
  // An own offer that is still open has a schedule and passes on to `Post` as well.
  if (!schedule && (scheduleId || !targetUserId)) {
    return (
      <EmptyView
        imageSource={appointment}
        title={t('schedule.gone.Title')}
        buttonText={t('common.Close')}
        onPress={leave}
      />
    );
  }
  return <Post targetUserId={targetUserId} {...given} />;
}

interface ScheduleProps extends ScreenProps<'Schedule'>, Omit<PostProps, 'targetUserId'> {}

/** The date with one member: offered, answered, changed or called off. */
export const Schedule = ({ route: { params }, clock = dayjs, ...given }: ScheduleProps) => (
  <StyledScreen>
    <OpenSchedule key={JSON.stringify(params)} {...params} clock={clock} {...given} />
  </StyledScreen>
);

export const ScheduleOptions = (): NativeStackNavigationOptions => ({
  title: t('schedule.title.Post'),
  headerTitleAlign: 'center',
  headerLeft: () => <GoBackCloseButton />,
});
