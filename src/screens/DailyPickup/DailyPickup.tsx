/*
 * Deals the day's members as a deck of swipe cards and leaves by itself once nothing is left to
 * rate. `deal` runs on mount, and the list that then reaches the store goes through `useDeck` and
 * `cardsOf` into the drawn cards. A swipe dispatches a like or a skip, whose success callback
 * raises `rated`; `outcomeOf` weighs that count against the store's phase and tells whether to go
 * on, offer the next phase or finish. Progress and pull direction are local state, while the list
 * and the request flags live in the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import badge from '@assets/images/daily_pickup/todays_one_change.gif';
import mask from '@assets/images/daily_pickup/daily_pickup_bg_mask.webp';

import { Gender } from '@/api/gender';
import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { Image } from '@/components/Image/Image';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { SWIPE_DIRECTION, type SwipeDirection } from '@/components/SwipeCard/direction';
import type { SwipeCardHandle } from '@/components/SwipeCard/SwipeCard';
import { SwipeCardDeck } from '@/components/SwipeCard/SwipeCardDeck';
import { useBackButton } from '@/components/useBackButton';
import { useReducedMotion } from '@/components/useReducedMotion';
import {
  fetchDailyPickupUsersRequested,
  postInterruptDailyPickupRequested,
  postSkipDailyPickupRequested,
} from '@/features/dailyPickup/actions';
import type { UnparsedDailyPickupUsers } from '@/features/dailyPickup/records';
import {
  fetchDailyPickupUserProfilesSelector,
  interruptRequestingSelector,
} from '@/features/dailyPickup/selectors';
import { freeLikeRequested } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { deal, finishDeck } from '@/widgets/DailyPickup/openPickup';
import { PickupButtons } from '@/widgets/DailyPickup/PickupButtons';

import { DailyPickupItem } from './DailyPickupItem';
import { Numbers } from './Numbers';
import { cardsOf, outcomeOf } from './phase';
import { PurposeModal } from './PurposeModal';
import {
  fill,
  ground,
  StyledBadge,
  StyledButtons,
  StyledDeck,
  StyledFailed,
  StyledFailedText,
  StyledHeader,
  StyledRetry,
  StyledRetryText,
  StyledScene,
  StyledTable,
} from './styles';

type Cards = readonly UnparsedDailyPickupUsers[];

/** The cards of this visit: those of the last one say nothing about today. */
function useDeck() {
  const profiles = useAppSelector(fetchDailyPickupUserProfilesSelector);
  // Read once, before the mount effect calls `deal`. The comparison below is by reference, so as
  // long as the store still holds this same list there is no deck and no old card is drawn.
  const [former] = useState(() => fetchDailyPickupUserProfilesSelector(getState()));
  const me = useAppSelector(myProfileSelector);
  const age = me?.age ?? undefined;
  const dealt = profiles === former ? undefined : profiles;
  // The memo also gives `drawn` a stable identity, by which `progress` recognises its deck.
  // Without it each render would make a new array and `rated` would fall back to 0.
  return useMemo(() => {
    if (!dealt) return undefined;
    const { cards, next } = cardsOf(dealt, age);
    // `next` is drawn but not counted. With members 1, 2, 3 and dummies 4 and 5, `cards` is [1, 2,
    // 3] and `next` is 4, so `count` is 3 and `drawn` holds four cards, the blurred one at index
    // 3.
    return { count: cards.length, hasNext: next !== undefined, drawn: next ? [...cards, next] : cards };
  }, [dealt, age]);
}

/** The members of the day, one card after another: to the right is a like at no cost, to the left a skip. */
export function DailyPickup({ route }: ScreenProps<'DailyPickup'>) {
  const { refresh } = route.params;
  const dispatch = useAppDispatch();
  const phase = useAppSelector((state) => state.dailyPickup);
  const me = useAppSelector(myProfileSelector);
  const isStill = useReducedMotion();
  const deck = useDeck();
  const handle = useRef<SwipeCardHandle>(null);
  const [direction, setDirection] = useState<SwipeDirection>(SWIPE_DIRECTION.DEFAULT);
  /** How many cards the service knows to be rated, of the deck that they belong to. */
  const [progress, setProgress] = useState<{ cards?: Cards; rated: number }>({ rated: 0 });

  // Progress counts for the deck it was made with. A new deal or a changed age brings another
  // `drawn`, and the count starts at 0 again without an effect to reset it.
  const rated = progress.cards === deck?.drawn ? progress.rated : 0;
  const outcome = deck ? outcomeOf(phase, { ...deck, rated }) : 'rating';
  // The header shows liked + skipped + rated + 1, capped at the maximum: 3, 4 and 2 of 10 give 10,
  // and one more rated card still gives 10 instead of 11.
  const { fetchRequesting, pickupUserMax = 0, likedCount = 0, skippedCount = 0 } = phase;

  useEffect(deal, []);
  const isFocused = useIsFocused();
  /** Who was liked or blocked in the profile that a card opened has no card to answer any more. */
  const answered = useAppSelector((state) =>
    deck?.drawn
      .slice(rated, deck.count)
      .map(({ user_id: userId }) => userId)
      .filter((userId) => {
        // Rated cards and the next phase's card were sliced off above. The ids end up in one
        // string because a fresh array would look like a change each time, while '12,13' equals
        // '12,13'.
        const profile = profileSelector(userId)(state);
        return profile?.hasOutgoingLike || profile?.isBlock;
      })
      .join(),
  );
  const last = useRef({ wasFocused: false, dealtWithout: '' });
  useEffect(() => {
    const { wasFocused, dealtWithout } = last.current;
    // The answer may arrive after the way back. Cards that the service deals all the same stay.
    const isNews = isFocused && Boolean(answered) && answered !== dealtWithout;
    // Noted before dealing. If 12 was liked, '12' triggers one deal; should the new deck still
    // hold 12, `answered` is '12' again and equals `dealtWithout`, so no endless round of deals
    // starts.
    last.current = { wasFocused: isFocused, dealtWithout: isNews ? answered! : dealtWithout };
    if (isNews || (isFocused && !wasFocused && refresh)) deal();
  }, [isFocused, answered, refresh]);

  // May come more than once: a card's profile that was opened meanwhile stays, and the deck below it has to be closed again.
  const finish = useCallback(() => {
    finishDeck();
    goBackFrom(RouteName.DailyPickup);
  }, []);
  useEffect(() => {
    if (outcome === 'finished') finish();
  }, [outcome, finish]);

  const close = useCallback(() => {
    // Read from the store at the moment of the press, so a second press during the request does
    // nothing. The screen is left by `finish`, which travels with the action.
    if (interruptRequestingSelector(getState())) return;
    dispatch(postInterruptDailyPickupRequested(finish));
  }, [dispatch, finish]);
  useBackButton(close);
  // The effect does nothing but return its cleanup, so the event is tracked on unmount, whichever
  // way the screen is left.
  useEffect(() => () => Karte.track(KarteEvent.closeTodaysPickup), []);

  const swiped = (answer: (userId: number, onSuccess: () => void) => void) => (index: number) => {
    const card = deck?.drawn[index];
    // The blurred card stands for nobody who could be liked or skipped, so swiping it sends
    // nothing.
    if (!card || card.next_phase_dummy_user) return;
    const { drawn } = deck;
    // Answers may arrive out of order: when index 1 succeeds first, `rated` is 2, and the later
    // success of index 0 keeps max(1, 2) = 2. A request that doesn't call back leaves the count
    // alone.
    answer(card.user_id, () =>
      setProgress((now) => ({
        cards: drawn,
        rated: Math.max(index + 1, now.cards === drawn ? now.rated : 0),
      })),
    );
  };
  const like = (userId: number, onSuccess: () => void) =>
    dispatch(freeLikeRequested([userId], RelationType.DailyPickup, onSuccess));
  const skip = (userId: number, onSuccess: () => void) =>
    dispatch(postSkipDailyPickupRequested(userId, onSuccess));

  // Default picture for cards without an image: Woman for a man, Man for anyone else, which
  // includes an own profile that isn't there yet.
  const avatar = getDefaultAvatarIcon({
    gender: me?.gender === Gender.Man ? Gender.Woman : Gender.Man,
    age: me?.age,
    userId: me?.userId,
  });
  const renderCard = (card: UnparsedDailyPickupUsers | undefined, isTop: boolean) =>
    card && (
      <DailyPickupItem
        userId={card.user_id}
        name={card.name}
        imageUrl={card.profile_image ? { uri: card.profile_image } : avatar}
        age={card.age}
        city={card.prof_address}
        tweet={card.tweet}
        direction={isTop ? direction : SWIPE_DIRECTION.DEFAULT}
        blur={card.next_phase_dummy_user}
      />
    );

  const offer = (key: string, values: Record<string, number | undefined> = {}) =>
    t(`dailyPickup.openNextPhaseAlert.${key}`, values);
  // Without a deck the table shows the retry view if no request runs and the store has no list,
  // otherwise nothing. Once the offer is accepted, `fetchRequesting` turns the outcome to
  // 'rating', which hides the modal.
  return (
    <StyledScene colors={ground}>
      <Image source={mask} resizeMode="stretch" style={fill} />
      <SceneContainer style={fill}>
        <StyledHeader>
          <GoBackCloseButton white onPress={close} />
          {deck && (
            <Numbers
              count={Math.min(likedCount + skippedCount + rated + 1, pickupUserMax)}
              max={pickupUserMax}
            />
          )}
        </StyledHeader>
        <StyledTable>
          {deck ? (
            <StyledDeck>
              <SwipeCardDeck
                ref={handle}
                cards={deck.drawn}
                renderCard={renderCard}
                onSwipedLeft={swiped(skip)}
                onSwipedRight={swiped(like)}
                onSwipeChangeDirection={setDirection}
              />
              {!isStill && <StyledBadge source={badge} resizeMode="contain" />}
            </StyledDeck>
          ) : (
            !fetchRequesting &&
            phase.userProfiles === undefined && (
              <StyledFailed>
                <StyledFailedText>{t('emptyView.failed.Caption')}</StyledFailedText>
                <StyledRetry onPress={deal}>
                  <StyledRetryText>{t('emptyView.failed.Button')}</StyledRetryText>
                </StyledRetry>
              </StyledFailed>
            )
          )}
        </StyledTable>
        <StyledButtons>
          {deck && (
            <PickupButtons
              onSkip={() => handle.current?.swipeLeft()}
              onLike={() => handle.current?.swipeRight()}
            />
          )}
        </StyledButtons>
      </SceneContainer>
      <BottomIndicator loading={fetchRequesting || phase.interruptRequesting} />
      <PurposeModal
        visible={outcome === 'offer'}
        title={offer('Title')}
        description={offer('Caption', { point: phase.needOpenPhaseRelationPoint })}
        submitLabel={offer('Show', { count: phase.defaultDailyPickupUserMax })}
        onClose={finish}
        onSubmit={() => dispatch(fetchDailyPickupUsersRequested(true, finish))}
      />
    </StyledScene>
  );
}
