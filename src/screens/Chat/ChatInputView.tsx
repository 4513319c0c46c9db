import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { Platform, View } from 'react-native';

import attach from '@assets/icons/chat/chat-attach-button.webp';
import gift from '@assets/icons/chat/gift.webp';
import send from '@assets/icons/chat/send-button.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { TextInput } from '@/components/TextInput/TextInput';
import { changeChatText, setVisibleChatAttachButtons } from '@/features/chat/actions';
import {
  chatRoomSelector,
  chatTextSelector,
  isVisibleChatAttachButtonsSelector,
} from '@/features/chat/selectors';
import { changeGeneralGiftFormVisible } from '@/features/giftModal/actions';
import { GiftType } from '@/features/giftModal/giftType';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchListMessageTemplateRequested, resetMessageTemplate } from '@/features/messageTemplate/actions';
import {
  insertMessageTemplateSelector,
  messageTemplatesSelector,
} from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { AttachButtons, CalendarButton } from './AttachButtons';
import { convertMessageTemplate, defaultText } from './defaultText';
import { GiftModal } from './GiftModal';
import { inputStyles as styles } from './inputStyles';
import { RoomContext } from './Room';
import { useSending } from './useSending';

const { colors } = theme;

/** Browsers let a field grow with its text only on demand. */
const growing = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as object) : undefined;

/** What stands in the input: what the member has typed, else a beginning for a first message. */
function useText() {
  const { roomId, partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const typed = useAppSelector(chatTextSelector(roomId));
  const offered = useAppSelector((state) =>
    defaultText(chatRoomSelector(roomId)(state), partner, messageTemplatesSelector(state)),
  );
  const change = (text: string) => dispatch(changeChatText(roomId, text));

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(fetchListMessageTemplateRequested());
  }, [isFocused, dispatch]);

  const template = useAppSelector(insertMessageTemplateSelector);
  const take = useEffectEvent((chosen: string) => {
    change(convertMessageTemplate(chosen, partner.userName ?? ''));
    dispatch(resetMessageTemplate());
  });
  useEffect(() => {
    if (template) take(template);
  }, [template]);

  return [typed ?? offered, change] as const;
}

export function ChatInputView() {
  const { partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const [text, changeText] = useText();
  const { sendText, sendPhoto, sendGift, modals } = useSending();
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const areButtonsVisible = useAppSelector(isVisibleChatAttachButtonsSelector);
  const isEmpty = text.trim() === '';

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
        <TextInput
          multiline
          value={text}
          onChangeText={changeText}
          placeholder={t('chat.TypeYourMessage')}
          accessibilityLabel={t('chat.TypeYourMessage')}
          style={[styles.input, growing]}
        />
        <Pressable
          accessibilityLabel={t('chat.Send')}
          aria-disabled={isEmpty}
          disabled={isEmpty}
          onPress={() => sendText(text)}
          testID="SendButton"
          style={styles.button}
        >
          <Image
            source={send}
            resizeMode="contain"
            tintColor={(isEmpty ? colors.chatSendButtonDisabled : colors.quorelPurple).hex}
            style={styles.icon}
          />
        </Pressable>
      </View>
      {areButtonsVisible && <AttachButtons onPicked={sendPhoto} hasCalendar={isMan} />}
      {modals}
      <GiftModal giftType={GiftType.Message} onPressSendButton={sendGift} />
    </View>
  );
}
