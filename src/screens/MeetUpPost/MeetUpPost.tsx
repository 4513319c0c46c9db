import dayjs, { type Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import postIcon from '@assets/icons/empty_view/post.webp';

import { FailedView } from '@/components/EmptyView/FailedView';
import { Spinner } from '@/components/Spinner/Spinner';
import { useDailyClock } from '@/components/useDailyClock';
import { useNews } from '@/components/useNews';
import { KarteView } from '@/features/karte/views';
import { fetchMeetUpYourOwnPostRequested } from '@/features/meetUp/ownPost/actions';
import {
  meetUpYourOwnPostSelector,
  yourOwnPostFailedSelector,
  yourOwnPostRequestingSelector,
} from '@/features/meetUp/ownPost/selectors';
import { resetMeetUpPost } from '@/features/meetUpPost/actions';
import { meetupPostSucceededSelector } from '@/features/meetUpPost/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { PostForm } from './PostForm';
import { styles } from './styles';

/** The form for the one post that a member can have on the meet-up board, new or as it is. */
export function MeetUpPost({ todayMoment = dayjs }: { todayMoment?: () => Dayjs }) {
  const dispatch = useAppDispatch();
  const clock = useDailyClock(todayMoment);
  const known = useAppSelector(meetUpYourOwnPostSelector);
  const isAsking = useAppSelector(yourOwnPostRequestingSelector);
  const hasFailed = useAppSelector(yourOwnPostFailedSelector);
  const hasSent = useNews(useAppSelector(meetupPostSucceededSelector));
  // What the form began with stands for as long as it is open: nothing that arrives changes it under a finger.
  const [post, setPost] = useState(known);
  // Only a post that has ended or begun elsewhere does: what is entered stays, for a new one or as a change.
  const isAnother = post === undefined || known?.id !== post?.id;
  if (known !== undefined && isAnother && !hasSent) setPost(known);
  useKarteTracking(KarteView.bulletinBoardPost);

  useEffect(() => {
    const state = getState();
    if (meetUpYourOwnPostSelector(state) === undefined && !yourOwnPostRequestingSelector(state)) {
      dispatch(fetchMeetUpYourOwnPostRequested());
    }
    return () => void dispatch(resetMeetUpPost());
  }, [dispatch]);
  useEffect(() => {
    if (hasSent) goBackFrom(RouteName.MeetUpPost);
  }, [hasSent]);

  if (post !== undefined) return <PostForm post={post} isSent={hasSent} clock={clock} />;
  return (
    <View style={styles.failure}>
      {hasFailed && !isAsking ? (
        <FailedView imageSource={postIcon} onRetry={() => dispatch(fetchMeetUpYourOwnPostRequested())} />
      ) : (
        <Spinner />
      )}
    </View>
  );
}

export const MeetUpPostOptions = () => ({ title: t('meetUpPost.ScreenHeaderName') });
