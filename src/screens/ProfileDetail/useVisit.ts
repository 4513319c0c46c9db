/*
 * Ties one profile on screen to the store, the socket and the list it was opened from. Becoming
 * active fetches the member, and socket messages about a new relation refresh the record. The next
 * member is worked out from the list on every store change, and the outcome hook turns to that one
 * after a like. Scrolling drives the title bar and, near the end, asks for recommended members.
 */
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { KarteView } from '@/features/karte/views';
import { uniqueKeySelector } from '@/features/login/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchProfileRequested,
  refreshProfileRequested,
  recommendedTargetUsersFetchRequested,
} from '@/features/profileDetail/actions';
import { prevNextUserProfile, requestMoreProfiles, selectProfiles } from '@/features/profileDetail/lists';
import { recommendedTargetUsersSelector } from '@/features/profileDetail/selectors';
import { isFoundByPost, TransitionSource } from '@/features/profileDetail/transitionSource';
import { useWebSocket } from '@/realtime/useWebSocket';
import type { ProfileDetailParams } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { Layout } from '@/theme/layout';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import type { TitleBarHandle } from './TitleBar';
import { useOutcome } from './useOutcome';
import { isOwnProfile } from './viewedMember';

/**
 * Sources that are missing here, or no source at all, leave the tracking switched off.
 */
const views: Partial<Record<TransitionSource, KarteView>> = {
  [TransitionSource.MeetUp]: KarteView.bulletinBoardDetail,
  [TransitionSource.Default]: KarteView.userDetail,
  [TransitionSource.Self]: KarteView.profileFromPartner,
};

/** So near to its end, in points, a profile fetches who else might please. */
const nearEnd = 300;

interface Visit {
  params: ProfileDetailParams;
  /** The profile is what the viewer looks at: in front in its pager, and on top of all screens. */
  isActive: boolean;
  onTurnTo: (userId: number) => void;
}

/** What happens while a member looks at another one: what is fetched, and where it goes on by itself. */
export function useVisit({ params, isActive, onTurnTo }: Visit) {
  const { userId, targetUserId, transitionSource, searchResultsReducerKey: key, isExampleUser } = params;
  const dispatch = useAppDispatch();
  const isVip = useAppSelector((state) => myProfileSelector(state)?.isVip ?? false);

  // Example users and the viewer's own profile are never requested. The own profile is read from
  // the store at the time of the call, so it may have arrived after the last render.
  const ask = (request: typeof fetchProfileRequested | typeof refreshProfileRequested) => {
    if (isExampleUser || isOwnProfile(params, myProfileSelector(getState()))) return;
    dispatch(request(userId, isFoundByPost(transitionSource)));
  };
  const fetch = useEffectEvent(() => ask(fetchProfileRequested));
  useEffect(() => {
    if (isActive) fetch();
  }, [isActive, userId]);
  useEffect(() => {
    if (isActive && isVip) dispatch(fetchMyProfileRequested());
  }, [isActive, isVip, dispatch]);
  const ownKey = useAppSelector(uniqueKeySelector);
  // Whoever likes back meanwhile needs no further like: it is a match.
  useWebSocket(isActive ? ownKey : undefined, {
    // Messages without a `newRelation` are ignored. A first join asks for nothing, since the fetch
    // on becoming active covers it; a repeated join does, as messages may have been missed in
    // between.
    onMessage: ({ newRelation }) => newRelation !== undefined && ask(refreshProfileRequested),
    onJoined: (isAgain) => isAgain && ask(refreshProfileRequested),
  });
  const view = transitionSource && views[transitionSource];
  // The fallback view only fills the argument: without a view of its own the second argument is
  // false.
  useKarteTracking(view ?? KarteView.userDetail, isActive && view !== undefined);

  // Who comes next may change while the viewer reads: members leave lists, and pages arrive.
  const nextUserId = useAppSelector((state) =>
    isActive ? prevNextUserProfile(selectProfiles(state, key, targetUserId), userId)[1]?.userId : undefined,
  );
  useEffect(() => {
    // No next id means that the list ends here or doesn't hold this member, so more profiles are
    // requested before a like needs one.
    if (isActive && nextUserId === undefined) requestMoreProfiles(dispatch, getState(), key);
  }, [isActive, nextUserId, key, dispatch]);

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const outcome = useOutcome({
    params,
    isActive,
    onNext: () => nextUserId !== undefined && onTurnTo(nextUserId),
    onLikeBegins: () => scroller.current?.scrollTo({ y: 0, animated: true }),
  });

  const titleBar = useRef<TitleBarHandle>(null);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Goes through a ref, so scrolling sets no state in this hook.
    titleBar.current?.show(contentOffset.y > Layout.screen.width);
    const rest = contentSize.height - layoutMeasurement.height - contentOffset.y;
    // With a content height of 2000, a viewport of 800 and an offset of 950, 250 points are left
    // and the fetch may go ahead; at an offset of 800 it is 400, and nothing happens.
    if (!isActive || rest > nearEnd) return;
    const recommended = recommendedTargetUsersSelector(userId)(getState());
    // Scroll events come in quick succession, and without this check each one near the end would
    // send another request.
    if (recommended?.requesting || recommended?.complete) return;
    dispatch(recommendedTargetUsersFetchRequested(userId));
  };

  return { scroller, onScroll, titleBar, ...outcome };
}
