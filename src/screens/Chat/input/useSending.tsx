import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';

import { sendingTermsRequested, updateUserSendingMessageConditionRequested } from '@/features/chat/actions';
import type { Post } from '@/features/chat/messages';
import { chatRoomSelector, userSendingMessageConditionSelector } from '@/features/chat/selectors';
import { send } from '@/features/chat/send';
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

type Content = Pick<Post, 'messageType' | 'message' | 'image' | 'giftId'>;

/** Sends into the open room, and holds back what the member may not send yet. */
export function useSending() {
  const room = use(RoomContext);
  const { roomId, partner } = room;
  const dispatch = useAppDispatch();
  const [gate, setGate] = useState<Gate>('pass');
  /** Goes out once its price is known and agreed to. */
  const heldBack = useRef<Content>(undefined);
  const afterwards = useRef<() => void>(undefined);

  function post(content: Content): void {
    const { userId: targetUserId, incomingBlock, isDeletedUser } = partner;
    if (incomingBlock) showAlert(t('chat.alert.isIncomingBlocked.Title'));
    else if (isDeletedUser) showAlert(t('chat.alert.isDeletedUser.Title'));
    else if (targetUserId) send({ ...content, roomId, targetUserId });
  }

  /** Asked at the press: nothing here has to follow the member's plan. */
  function postIfAllowed(content: Content): void {
    const state = getState();
    const me = myProfileSelector(state);
    if (!me) return;
    const held = chatRoomSelector(roomId)(state);
    const result = checkSendGate({
      me,
      isOfficialUser: partner.isOfficialUser,
      condition: userSendingMessageConditionSelector(state),
      ownCount: held.knownTo === undefined ? undefined : ownMessageCount(held, partner.userId ?? 0),
    });
    setGate(result);
    if (result === 'pass') return post(content);
    heldBack.current = content;
    if (result !== 'wait') return;
    dispatch(sendingTermsRequested({ roomId, onEnd: (areKnown) => goOn.current(content, areKnown) }));
  }

  const isFocused = useIsFocused();
  const goOn = useRef((_: Content, __: boolean) => {});
  useEffect(() => {
    goOn.current = (content, areKnown) => {
      // Another one has taken its place.
      if (heldBack.current !== content) return;
      heldBack.current = undefined;
      setGate('pass');
      // Whoever has gone on typing, or elsewhere, says anew when it is to be sent.
      const { messageType, message } = content;
      const isChanged = messageType === 'text' && message !== inputTextSelector(room)(getState());
      if (areKnown && isFocused && !isChanged) postIfAllowed(content);
    };
    return () => {
      goOn.current = () => {};
    };
  });

  function confirmed({ send, askEveryTime }: SendMessageAnswer): void {
    setGate('pass');
    if (send && heldBack.current) post(heldBack.current);
    heldBack.current = undefined;
    if (askEveryTime !== userSendingMessageConditionSelector(getState())?.askEveryTime) {
      dispatch(updateUserSendingMessageConditionRequested({ askEveryTime }));
    }
  }

  /** The room closes; what was typed is there again the next time. */
  const leave = (goOn?: () => void) => () => {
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

  const modals = (
    <>
      <PaidMemberPromotionModal
        visible={gate === 'plan'}
        visibleHeaderImage={!isPearSelector(getState())}
        targetUserName={partner.userName}
        onPressCloseButton={leave()}
        onPressDetailButton={leave(() =>
          openBilling(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.MessageSend),
        )}
        onHidden={onHidden}
      />
      <AgeCertificationOverviewModal
        visible={gate === 'age'}
        onPressCloseButton={leave()}
        onPressDetailButton={leave(() => navigateTo(RouteName.AgeCertificationNavigator))}
        onHidden={onHidden}
      />
      <SendMessageConfirmModal isVisible={gate === 'confirm'} onClose={confirmed} />
    </>
  );

  return {
    sendText: (message: string) => postIfAllowed({ messageType: 'text', message }),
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
