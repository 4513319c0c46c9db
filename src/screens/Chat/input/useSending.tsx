import { useIsFocused } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState } from 'react';

import {
  changeChatText,
  heldPhotoDropped,
  postChatMessageRequested,
  sendingTermsRequested,
  updateUserSendingMessageConditionRequested,
} from '@/features/chat/actions';
import type { Post } from '@/features/chat/messages';
import {
  chatRoomSelector,
  isInputUnsureSelector,
  isRoomUnsureSelector,
  userSendingMessageConditionSelector,
} from '@/features/chat/selectors';
import { isPearSelector } from '@/features/foregroundValidation/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';
import { AgeCertificationOverviewModal } from '@/widgets/AgeCertificationOverviewModal/AgeCertificationOverviewModal';

import { inputTextSelector, ownMessageCount } from './defaultText';
import { RoomContext } from '../Room';
import { PaidMemberPromotionModal, SendMessageConfirmModal, type SendMessageAnswer } from './SendGateModals';
import { checkSendGate, type Gate } from './sendGate';

/** A text is what stands in the input as it goes out. */
type Content = Pick<Post, 'messageType' | 'image' | 'giftId'>;

/** Sends into the open room, and holds back what the member may not send yet. */
export function useSending() {
  const room = use(RoomContext);
  const { roomId, partner } = room;
  const dispatch = useAppDispatch();
  const [gate, setGate] = useState<Gate>('pass');
  /** Goes out once its price is known and agreed to. */
  const heldBack = useRef<Content>(undefined);
  const afterwards = useRef<() => void>(undefined);
  /** Words that go no further still stand in the input; of a photo, the member has to hear. */
  const hold = useCallback(
    (content?: Content) => {
      if (heldBack.current?.messageType === 'photo') dispatch(heldPhotoDropped());
      heldBack.current = content;
    },
    [dispatch],
  );
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      hold();
    };
  }, [hold]);

  function post(content: Content): void {
    const { userId: targetUserId, incomingBlock, isDeletedUser } = partner;
    if (incomingBlock) showAlert(t('chat.alert.isIncomingBlocked.Title'));
    else if (isDeletedUser) showAlert(t('chat.alert.isDeletedUser.Title'));
    else if (targetUserId) {
      const message = content.messageType === 'text' ? inputTextSelector(room)(getState()) : undefined;
      // All of it may have turned out to have arrived before.
      if (message?.trim() !== '')
        dispatch(postChatMessageRequested({ ...content, message, roomId, targetUserId }));
    }
  }

  /** Asked at the press: nothing here has to follow the member's plan. */
  function postIfAllowed(content: Content, isAgreed = false, hasLooked = isAgreed): void {
    const state = getState();
    const me = myProfileSelector(state);
    const isText = content.messageType === 'text';
    if (!me || (isText && inputTextSelector(room)(state).trim() === '')) return;
    const held = chatRoomSelector(roomId)(state);
    const isUnsure = (hasLooked ? isRoomUnsureSelector : isInputUnsureSelector)(roomId)(state);
    const ownCount = ownMessageCount(held, partner.userId ?? 0);
    const result = checkSendGate({
      me,
      isOfficialUser: partner.isOfficialUser,
      condition: userSendingMessageConditionSelector(state),
      // What got no answer may have been the first one.
      ownCount: held.knownTo === undefined || (isUnsure && ownCount === 0) ? undefined : ownCount,
      // A photo doesn't hang on what stands in the input.
      isUnsure: isText && isUnsure,
      isAgreed,
    });
    setGate(result);
    if (result === 'pass') return post(content);
    hold(content);
    // The room was closed while he picked the photo.
    if (!isOpen.current) return hold();
    if (result !== 'wait') return;
    const onEnd = (areKnown: boolean) => goOn.current(content, areKnown, isAgreed);
    dispatch(sendingTermsRequested({ roomId, onEnd }));
  }

  const isFocused = useIsFocused();
  const goOn = useRef((_: Content, __: boolean, ___: boolean) => {});
  useEffect(() => {
    goOn.current = (content, areKnown, isAgreed) => {
      // Another one has taken its place.
      if (heldBack.current !== content) return;
      setGate('pass');
      // Whoever has gone elsewhere says anew when it is to be sent, and so does who learns that the line failed.
      if (!areKnown || !isFocused) return hold();
      heldBack.current = undefined;
      postIfAllowed(content, isAgreed, true);
    };
    return () => {
      goOn.current = () => {};
    };
  });

  function confirmed({ send, askEveryTime }: SendMessageAnswer): void {
    const content = heldBack.current;
    heldBack.current = undefined;
    setGate('pass');
    // Behind the question, earlier words may have come back to the input.
    if (send && content) postIfAllowed(content, true);
    if (askEveryTime !== userSendingMessageConditionSelector(getState())?.askEveryTime) {
      dispatch(updateUserSendingMessageConditionRequested({ askEveryTime }));
    }
  }

  /** Whoever goes on typing says anew when it is to be sent. */
  function onType(): void {
    if (gate !== 'wait' || heldBack.current?.messageType !== 'text') return;
    heldBack.current = undefined;
    setGate('pass');
  }

  /** The room closes; what was typed is there again the next time. */
  const leave = (goOn?: () => void) => () => {
    heldBack.current = undefined;
    afterwards.current = () => {
      goBackFrom(RouteName.Chat);
      goOn?.();
    };
    setGate('pass');
  };
  const onHidden = () => {
    afterwards.current?.();
    afterwards.current = undefined;
  };

  // A link may lead away from a question: nobody answers it, and pays, with another member in sight.
  const asked = isFocused ? gate : undefined;
  const modals = (
    <>
      <PaidMemberPromotionModal
        visible={asked === 'plan'}
        visibleHeaderImage={!isPearSelector(getState())}
        targetUserName={partner.userName}
        onPressCloseButton={leave()}
        onPressDetailButton={leave(() =>
          openBilling(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.MessageSend),
        )}
        onHidden={onHidden}
      />
      <AgeCertificationOverviewModal
        visible={asked === 'age'}
        onPressCloseButton={leave()}
        onPressDetailButton={leave(() => navigateTo(RouteName.AgeCertificationNavigator))}
        onHidden={onHidden}
      />
      <SendMessageConfirmModal isVisible={asked === 'confirm'} onClose={confirmed} />
    </>
  );

  return {
    onType,
    sendText: () => {
      // A text that nobody has touched could still become another one: what is sent is what was seen.
      dispatch(changeChatText(roomId, inputTextSelector(room)(getState())));
      postIfAllowed({ messageType: 'text' });
    },
    sendPhoto: ({ mime, data }: PickedImage) =>
      postIfAllowed({ messageType: 'photo', image: `data:${mime};base64,${data}` }),
    /** Gifts are paid with coins, and ask for nothing else. */
    sendGift: (giftId: number) => {
      if (myProfileSelector(getState())) post({ messageType: 'gift', giftId });
    },
    isWaiting: gate === 'wait',
    modals,
  };
}
