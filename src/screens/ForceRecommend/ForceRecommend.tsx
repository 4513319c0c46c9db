/*
 * Has a new member like some of the suggested people before going on. The store holds the fetched
 * users, the likes sent and the total, and freeLikesOf turns these into what the buttons allow. A
 * short intro covers the start of the first fetch. The start button then either says how many
 * likes are needed, or clears the state of this flow and leaves the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FailedView } from '@/components/EmptyView/FailedView';
import { List, type ListHandle } from '@/components/List/List';
import { NextButton } from '@/components/NextButton/NextButton';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Spinner } from '@/components/Spinner/Spinner';
import { useBackButton } from '@/components/useBackButton';
import {
  fetchForceRecommendRequestAction,
  refreshForceRecommend,
  resetPageNumberAction,
} from '@/features/forceRecommend/actions';
import type { RecommendedMember } from '@/features/forceRecommend/records';
import {
  failedFetchUserSelector,
  fetchedUsersSelector,
  fetchingUserSelector,
  refreshingSelector,
  totalCountSelector,
} from '@/features/forceRecommend/selectors';
import { freeLikeRequested, resetFreeLike, resetFreeLikedUsersList } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';
import { likedUserIdsSelector } from '@/features/freeLike/selectors';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
import { unlimitedFreeLikeRequest } from '@/features/unlimitedFreeLike/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { FirstLikePrompt } from '@/widgets/PromoteNotificationModal/FirstLikePrompt';

import { freeLikesOf } from './freeLikes';
import {
  StyledAllLike,
  StyledAllLikeText,
  StyledButtons,
  StyledEnd,
  StyledHead,
  StyledIntro,
  StyledScene,
  StyledSubtitle,
  StyledSubtitleRow,
  StyledTitle,
  StyledUpdate,
  waiting,
} from './styles';

/**
 * In milliseconds. The intro lasts this long whether or not the users have come by then.
 */
const introMs = 800;

const stay = () => undefined;

/**
 * Defined once outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: RecommendedMember }) => (
  <CommonUserListCell
    profile={item}
    searchResultsReducerKey="forceRecommend"
    freeLikeRelationType={RelationType.ForceRelation}
  />
);

/**
 * True from the first render until the timer ends, then false for as long as the screen stays
 * mounted.
 */
function useIntro(): boolean {
  const [isShown, setShown] = useState(true);
  useEffect(() => {
    const end = setTimeout(() => setShown(false), introMs);
    // Stops the timer if the screen goes first, so no state is set after that.
    return () => clearTimeout(end);
  }, []);
  return isShown;
}

/** The first likes of a new member cost nothing, and open the way to the home. */
export function ForceRecommend() {
  const dispatch = useAppDispatch();
  const users = useAppSelector(fetchedUsersSelector);
  const isFetching = useAppSelector(fetchingUserSelector);
  const hasFailed = useAppSelector(failedFetchUserSelector);
  const refreshing = useAppSelector(refreshingSelector);
  const totalCount = useAppSelector(totalCountSelector);
  const likedIds = useAppSelector(likedUserIdsSelector);
  const gender = useAppSelector(myProfileGenderSelector);
  const isIntro = useIntro();
  // Without focus, another screen lies over this one, which stays mounted. The prompt for the
  // first like is active only then.
  const isUnderProfile = !useIsFocused();
  const isEmpty = users.length === 0;
  // Worked out anew on each render. With ten rows, four of them liked, unliked holds six ids, and
  // the button that likes all sends these six. That makes ten likes, at which both this button and
  // the one for further members are switched off.
  const standing = freeLikesOf({ gender, users, likedIds, totalCount, isFetching });
  const { isMan, unliked, allLikeDisabled, canFetchMore, canStart } = standing;
  // Whoever went back would miss the steps that begin with the button below.
  useBackButton(stay);

  // Depends on whether there are users, not on the users themselves, so a new page doesn't set off
  // another fetch, but an emptied list does. After a failed first fetch the list is still empty
  // and the effect doesn't run again; the retry in the failure view takes over.
  useEffect(() => {
    if (isEmpty) dispatch(fetchForceRecommendRequestAction());
  }, [dispatch, isEmpty]);

  const list = useRef<ListHandle<RecommendedMember>>(null);
  // A string is compared by its content: ids 4 and 9 give "4,9" each time. The effect below
  // therefore runs when the members change, and not when a like merely brings a new array of the
  // same ones, which would throw the reader back to the top.
  const page = users.map(({ userId }) => userId).join();
  // Each page takes the place of the one before, and is read from its beginning.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [page]);

  // The button stays pressable before enough likes are sent, because the press is what explains
  // how many are needed.
  const start = () => {
    if (!canStart) {
      const needed = { count: standing.needed };
      showAlert('', t(`forceRecommend.shouldLikeUserFor${isMan ? 'Male' : 'Female'}`, needed));
      return;
    }
    // From here on the member is let through, so the completion isn't tracked for a press that
    // ended in the alert.
    Karte.track(KarteEvent.recommendComplete);
    if (isMan) dispatch(unlimitedFreeLikeRequest());
    // canStart was settled when this render was made, so clearing the likes now can't undo the
    // check above.
    dispatch(resetFreeLike());
    dispatch(resetFreeLikedUsersList());
    dispatch(resetPageNumberAction());
    goBackFrom(RouteName.ForceRecommendTop);
    dispatch(visibleDailyPickupModal(true));
  };

  // Stands after all the hooks, since their number must not change when the intro ends. The
  // effects above run during the intro too, so the first fetch is already on its way.
  if (isIntro) {
    return (
      <StyledIntro>
        <StyledTitle>{t('forceRecommend.letsSendLikeToUser')}</StyledTitle>
        <Spinner size="large" />
      </StyledIntro>
    );
  }
  const isForFree = isMan ? t('forceRecommend.isForFree') : '';
  // Pulling down refreshes when a further page can be had or the list is empty, and does nothing
  // otherwise. The failure view waits until no fetch is running, so it goes away during a retry.
  // The dark indicator needs rows that are not yet liked, so it stays off while an empty list is
  // loading.
  return (
    <StyledScene as={SceneContainer}>
      <List
        ref={list}
        data={users}
        renderItem={renderItem}
        keyExtractor={({ userId }) => String(userId)}
        showsVerticalScrollIndicator={false}
        refreshing={refreshing}
        onRefresh={() => void ((canFetchMore || isEmpty) && dispatch(refreshForceRecommend()))}
        ListHeaderComponent={
          <StyledHead>
            <StyledTitle accessibilityRole="header">{t('forceRecommend.title', { isForFree })}</StyledTitle>
            <StyledSubtitleRow>
              <StyledSubtitle>{t('forceRecommend.subtitle')}</StyledSubtitle>
              {!isMan && (
                <StyledAllLike
                  aria-disabled={allLikeDisabled}
                  disabled={allLikeDisabled}
                  onPress={() => dispatch(freeLikeRequested(unliked, RelationType.ForceRelation))}
                  style={allLikeDisabled && { opacity: 0.4 }}
                >
                  <StyledAllLikeText>{t('forceRecommend.allLike')}</StyledAllLikeText>
                </StyledAllLike>
              )}
            </StyledSubtitleRow>
          </StyledHead>
        }
        ListEmptyComponent={
          isFetching || !hasFailed ? null : (
            <FailedView onRetry={() => dispatch(fetchForceRecommendRequestAction())} />
          )
        }
        ListFooterComponent={StyledEnd}
      />
      <StyledButtons>
        {canFetchMore && (
          <StyledUpdate onPress={() => dispatch(fetchForceRecommendRequestAction())}>
            <StyledAllLikeText>{t('forceRecommend.updateDisplyUsers')}</StyledAllLikeText>
          </StyledUpdate>
        )}
        <NextButton onPress={start} style={!canStart && waiting}>
          {t('forceRecommend.startQuorel')}
        </NextButton>
      </StyledButtons>
      <DarkIndicator loading={isFetching && unliked.length > 0} />
      <FirstLikePrompt isActive={isUnderProfile} />
    </StyledScene>
  );
}
