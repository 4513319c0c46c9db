/*
 * Loads the day's members, lets the user leave some out and likes the rest in one request.
 * Everyone starts out selected, so the state holds the exceptions and the selection is worked out
 * from them on each render. The list shows skeletons, a retry view or an empty view while it has
 * no members. After a successful like the screen isn't closed by the handler; an effect closes it
 * once the store says the day's recommendation is done.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';

import heart from '@assets/icons/empty_view/heart.webp';

import { CommonSkeletonItem } from '@/components/CommonSkeletonItem/CommonSkeletonItem';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { EmptyView } from '@/components/EmptyView/EmptyView';
import { FailedView } from '@/components/EmptyView/FailedView';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { List } from '@/components/List/List';
import { fetchDailyLikeRecommendUsersRequested } from '@/features/dailyPickup/actions';
import {
  dailyLikeRecommendFailedSelector,
  dailyLikeRecommendRequestingSelector,
  dilyLikeRecommendUserProfilesSelector,
} from '@/features/dailyPickup/selectors';
import { finishDailyLikeRecommend } from '@/features/foregroundValidation/actions';
import { doneDailyLikeRecommendSelector } from '@/features/foregroundValidation/selectors';
import { freeLikeRequested } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';
import { theme } from '@/theme/theme';

import { DailyLikeRecommendCell } from './DailyLikeRecommendCell';
import {
  StyledButtonPlace,
  StyledEnd,
  StyledLikeButton,
  StyledLikeGround,
  StyledLikeText,
  StyledScene,
  StyledSelectedCount,
  StyledSkeletons,
} from './styles';

const { quorelPurpleGradientStart, quorelPurpleGradientEnd, inactive } = theme.colors;
const purple = [quorelPurpleGradientStart.hex, quorelPurpleGradientEnd.hex] as const;
/**
 * The same colour twice, because the gradient component takes a list of colours even for the flat
 * ground shown when nobody is selected.
 */
const grey = [inactive.hex, inactive.hex] as const;
/**
 * Puts the gradient's end at the right edge instead of the bottom, so the colours run sideways.
 */
const right = { x: 1, y: 0 };

/**
 * Names the screen to go back from, and lives outside the component as it needs nothing from it.
 */
const leave = () => goBackFrom(RouteName.DailyLikeRecommend);

/** Once a day, a list of members who can be liked at once and at no cost. */
export function DailyLikeRecommend() {
  const dispatch = useAppDispatch();
  const members = useAppSelector(dilyLikeRecommendUserProfilesSelector);
  const isRequesting = useAppSelector(dailyLikeRecommendRequestingSelector);
  const hasFailed = useAppSelector(dailyLikeRecommendFailedSelector);
  const isDone = useAppSelector(doneDailyLikeRecommendSelector);
  /** Whom the member has left out, of the list that was shown then. */
  const [leftOut, setLeftOut] = useState({ members, ids: [] as readonly number[] });
  // The exceptions count only for the very array they were made on. When a new list arrives, the
  // comparison fails and everybody is selected again without an effect to reset the state. This
  // relies on the selector returning the same array until the list changes.
  const leftOutIds = leftOut.members === members ? leftOut.ids : [];
  // With members 1, 2 and 3 and 2 left out, this gives 1 and 3, in the order of the list.
  const selected = members.map(({ user_id: id }) => id).filter((id) => !leftOutIds.includes(id));

  // If the day's list is already done on opening, the screen leaves without a request. Otherwise
  // it fetches once, and runs again to leave when isDone turns true.
  useEffect(() => {
    if (isDone) leave();
    else dispatch(fetchDailyLikeRecommendUsersRequested());
  }, [dispatch, isDone]);
  // The empty dependencies make this cleanup run on unmount alone, so closing is tracked whichever
  // way the screen is left.
  useEffect(() => () => Karte.track(KarteEvent.closeTodaysPickup), []);

  // Changes only with the list, so the memoised cells keep their props and a tap renders just the
  // row whose mark changed.
  const toggle = useCallback(
    (id: number) =>
      setLeftOut((now) => {
        // Works from the state passed in, so quick taps build on each other, and drops exceptions
        // that belong to an earlier list. Tapping 2 turns [] into [2]; tapping it again gives []
        // back.
        const ids = now.members === members ? now.ids : [];
        return { members, ids: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id] };
      }),
    [members],
  );
  // The button stays pressable when it is grey, so an empty selection has to be stopped here.
  const like = () => {
    if (selected.length === 0) return;
    // Passed along with the request instead of being dispatched here, so that the day isn't marked
    // as finished before the likes have gone through.
    const done = () => dispatch(finishDailyLikeRecommend());
    dispatch(freeLikeRequested(selected, RelationType.DailyLikeRecommend, done));
  };

  return (
    <StyledScene>
      {(isRequesting || members.length > 0) && (
        <StyledSelectedCount>
          {t('dailyLikeRecommend.SelectedCount', { count: selected.length })}
        </StyledSelectedCount>
      )}
      <List
        data={members}
        extraData={leftOut}
        renderItem={({ item }) => (
          <DailyLikeRecommendCell
            profile={item}
            checked={!leftOutIds.includes(item.user_id)}
            onPress={toggle}
          />
        )}
        keyExtractor={({ user_id: id }) => String(id)}
        ListEmptyComponent={
          isRequesting ? (
            <StyledSkeletons>
              {Array.from({ length: 10 }, (_, index) => (
                <CommonSkeletonItem key={index} />
              ))}
            </StyledSkeletons>
          ) : hasFailed ? (
            <FailedView
              imageSource={heart}
              onRetry={() => dispatch(fetchDailyLikeRecommendUsersRequested())}
            />
          ) : (
            <EmptyView
              imageSource={heart}
              title={t('emptyView.dailyLikeRecommend.Title')}
              caption={t('emptyView.dailyLikeRecommend.Caption')}
              buttonText={t('emptyView.dailyLikeRecommend.Button')}
              onPress={leave}
            />
          )
        }
        ListFooterComponent={StyledEnd}
      />
      {members.length > 0 && (
        <StyledButtonPlace>
          <StyledLikeButton accessibilityLabel={t('dailyLikeRecommend.LikeButton')} onPress={like}>
            <StyledLikeGround colors={selected.length > 0 ? purple : grey} end={right}>
              <StyledLikeText>{t('dailyLikeRecommend.LikeButton')}</StyledLikeText>
            </StyledLikeGround>
          </StyledLikeButton>
        </StyledButtonPlace>
      )}
      <DarkIndicator loading={isRequesting} />
    </StyledScene>
  );
}

/**
 * A function, so the title is translated when the options are asked for and not when the module
 * loads.
 */
export const DailyLikeRecommendOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  title: t('dailyLikeRecommend.ScreenHeaderName'),
  headerTitleAlign: 'center',
  headerLeft: () => <GoBackCloseButton />,
});
