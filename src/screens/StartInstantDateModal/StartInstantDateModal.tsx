import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Gender } from '@/api/gender';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { useClock } from '@/components/useClock';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { hasEnded } from '@/features/meetUp/instantDates/timeLeft';
import { skipInstantDateRequested } from '@/features/meetUp/offers/actions';
import { roomIdOf } from '@/features/meetUp/offers/roomId';
import { applyInstantDateSelector } from '@/features/meetUp/offers/selectors';
import { fetchListMessageTemplateRequested } from '@/features/messageTemplate/actions';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { InstantDateInputMessageModal } from './InstantDateInputMessageModal';
import { OfferCard } from './OfferCard';
import { useShownOffer } from './useShownOffer';
import { useStartInstantDateWebSocket } from './useStartInstantDateWebSocket';

function showPoster({ profile }: InstantDate): void {
  const { userId, name, profileImage, age, profAddress } = profile;
  navigateTo(RouteName.ProfileDetail, {
    userId,
    name,
    imageUrl: profileImage ? { uri: profileImage } : undefined,
    age: age ?? undefined,
    city: profAddress,
    transitionSource: TransitionSource.Default,
  });
}

/** The offer that she is answering: it stays the same, whichever comes next. One that runs out unanswered is closed. */
function useAnswered() {
  const [answered, setAnswered] = useState<InstantDate>();
  const outcome = useAppSelector(applyInstantDateSelector(answered?.id));
  const isOver = useClock(
    () => answered !== undefined && hasEnded(answered, Date.now(), 1000),
    answered !== undefined,
  );
  const hasRunOut = isOver && outcome !== 'requesting' && outcome !== 'succeeded';
  useEffect(() => {
    if (!hasRunOut) return;
    showAlert(undefined, t('instantDate.Ended'), [
      { text: t('common.OK'), onPress: () => setAnswered(undefined) },
    ]);
  }, [hasRunOut]);
  return { answered: hasRunOut ? undefined : answered, setAnswered, outcome };
}

/** What men offer a woman for right now: over her tabs, one after another, until she has answered or skipped it. */
export function StartInstantDateModal() {
  useStartInstantDateWebSocket();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const ownId = useAppSelector((state) => myProfileSelector(state)?.userId);
  const shown = useShownOffer();
  const { answered, setAnswered, outcome } = useAnswered();
  // Held here, since the form goes while she looks for a template.
  const [photo, setPhoto] = useState<PickedImage>();
  const offer = answered ?? shown;
  const isWriting = answered !== undefined && outcome !== 'succeeded';
  const stopWriting = () => setAnswered(undefined);

  const skip = ({ id }: InstantDate) =>
    showAlert(t('instantDate.SkipAlertTitle'), t('instantDate.SkipAlertBody'), [
      { text: t('common.Cancel'), style: 'cancel' },
      { text: t('instantDate.Skip'), onPress: () => dispatch(skipInstantDateRequested(id)) },
    ]);
  const answer = (to: InstantDate) => {
    preload([RouteName.Chat, RouteName.MessageTemplate]);
    // The form says so when there are none.
    dispatch(fetchListMessageTemplateRequested());
    setPhoto(undefined);
    setAnswered(to);
  };
  const openChat = ({ profile }: InstantDate) => {
    const { userId, name, profileImage, age, profAddress } = profile;
    navigateTo(RouteName.Chat, {
      roomId: roomIdOf(userId, ownId ?? 0),
      userId,
      userName: name,
      profileImageUrl: profileImage,
      gender: Gender.Man,
      age: age ?? undefined,
      city: profAddress,
      isYellowcard: false,
    });
    setAnswered(undefined);
  };

  return (
    <OneAtATime>
      <FadeModal
        name={t('instantDate.MeetByInstantDate')}
        isVisible={isFocused && offer !== undefined}
        // Android's back button speaks to the card, also while the form lies on it.
        onDismiss={isWriting ? stopWriting : undefined}
        onPressBeside={null}
      >
        {offer && (
          <OfferCard
            offer={offer}
            isAnswered={outcome === 'succeeded'}
            onPressPoster={() => showPoster(offer)}
            onSkip={() => skip(offer)}
            onAnswer={() => answer(offer)}
            onAnswered={() => openChat(offer)}
          />
        )}
        {offer && (
          <InstantDateInputMessageModal
            offer={offer}
            isVisible={isWriting}
            photo={photo}
            onPhoto={setPhoto}
            onDismiss={stopWriting}
          />
        )}
      </FadeModal>
    </OneAtATime>
  );
}
