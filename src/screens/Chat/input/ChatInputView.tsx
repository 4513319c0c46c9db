import { use } from 'react';
import { View } from 'react-native';

import attach from '@assets/icons/chat/chat-attach-button.webp';
import gift from '@assets/icons/chat/gift.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { Pressable } from '@/components/Pressable/Pressable';
import { setVisibleChatAttachButtons } from '@/features/chat/actions';
import { isVisibleChatAttachButtonsSelector } from '@/features/chat/selectors';
import { changeGeneralGiftFormVisible } from '@/features/giftModal/actions';
import { GiftType } from '@/features/giftModal/giftType';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { isProfileRefusedSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { AttachButtons, CalendarButton } from './AttachButtons';
import { GiftModal } from './GiftModal';
import { inputStyles as styles } from './inputStyles';
import { MessageField, SendButton } from './MessageField';
import { RoomContext } from '../Room';
import { useSending } from './useSending';

/** All that goes into the room starts here, unless the partner is gone. */
export function ChatInputView() {
  const { partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const { onType, sendText, sendPhoto, sendGift, isWaiting, modals } = useSending();
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const areButtonsVisible = useAppSelector(isVisibleChatAttachButtonsSelector);
  if (useAppSelector(isProfileRefusedSelector(partner.userId ?? 0))) return <FootSpace />;

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Pressable
          accessibilityLabel={t('chat.Attach')}
          aria-expanded={areButtonsVisible}
          onPress={() => dispatch(setVisibleChatAttachButtons(!areButtonsVisible))}
          testID="AttachButton"
          style={styles.button}
        >
          <Image source={attach} resizeMode="contain" style={styles.icon} />
        </Pressable>
        {!partner.isDeletedUser &&
          (isMan ? (
            <Pressable
              accessibilityLabel={t('chat.Gift')}
              onPress={() => dispatch(changeGeneralGiftFormVisible(partner.userId))}
              style={styles.button}
            >
              <Image source={gift} resizeMode="contain" style={styles.icon} />
            </Pressable>
          ) : (
            <CalendarButton />
          ))}
        <MessageField onType={onType} />
        <SendButton isWaiting={isWaiting} onPress={sendText} />
      </View>
      {areButtonsVisible && <AttachButtons onPicked={sendPhoto} hasCalendar={isMan} />}
      <FootSpace />
      {modals}
      <GiftModal giftType={GiftType.Message} onPressSendButton={sendGift} />
    </View>
  );
}
