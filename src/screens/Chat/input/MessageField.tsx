import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import send from '@assets/icons/chat/send-button.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { growing } from '@/components/TextInput/growing';
import { TextInput } from '@/components/TextInput/TextInput';
import { changeChatText } from '@/features/chat/actions';
import { chatRoomSelector, chatTextSelector } from '@/features/chat/selectors';
import { fetchListMessageTemplateRequested, resetMessageTemplate } from '@/features/messageTemplate/actions';
import {
  insertMessageTemplateSelector,
  messageTemplatesSelector,
} from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';
import { theme } from '@/theme/theme';

import { convertMessageTemplate, defaultText } from './defaultText';
import { inputStyles as styles } from './inputStyles';
import { RoomContext, type Room } from '../Room';

const { colors } = theme;

/** What stands in the input: what the member has typed, else a beginning for a first message. */
const textSelector =
  ({ roomId, partner }: Room) =>
  (state: RootState): string =>
    chatTextSelector(roomId)(state) ??
    defaultText(chatRoomSelector(roomId)(state), partner, messageTemplatesSelector(state));

/** Where the message is typed. Nothing else is drawn anew for a keystroke. */
export function MessageField() {
  const room = use(RoomContext);
  const dispatch = useAppDispatch();
  const text = useAppSelector(textSelector(room));
  const change = (next: string) => dispatch(changeChatText(room.roomId, next));

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(fetchListMessageTemplateRequested());
  }, [isFocused, dispatch]);

  const template = useAppSelector(insertMessageTemplateSelector);
  const take = useEffectEvent((chosen: string) => {
    change(convertMessageTemplate(chosen, room.partner.userName ?? ''));
    dispatch(resetMessageTemplate());
  });
  useEffect(() => {
    if (template) take(template);
  }, [template]);

  return (
    <TextInput
      multiline
      value={text}
      onChangeText={change}
      placeholder={t('chat.TypeYourMessage')}
      accessibilityLabel={t('chat.TypeYourMessage')}
      style={[styles.input, growing]}
    />
  );
}

export function SendButton({ onPress }: { onPress: (text: string) => void }) {
  const room = use(RoomContext);
  const isEmpty = useAppSelector((state) => textSelector(room)(state).trim() === '');
  return (
    <Pressable
      accessibilityLabel={t('chat.Send')}
      aria-disabled={isEmpty}
      disabled={isEmpty}
      onPress={() => onPress(textSelector(room)(getState()))}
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
  );
}
