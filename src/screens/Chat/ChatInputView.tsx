import { use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import send from '@assets/icons/chat/send-button.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { TextInput } from '@/components/TextInput/TextInput';
import { changeChatText, postChatMessageRequested } from '@/features/chat/actions';
import { chatTextSelector } from '@/features/chat/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { RoomContext } from './Room';

const { colors } = theme;

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 4 * unit,
    paddingVertical: 3 * unit,
    borderTopWidth: 1,
    borderTopColor: colors.chatInputBorder.hex,
    backgroundColor: colors.white.hex,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 100 * unit,
    paddingHorizontal: 7 * unit,
    paddingVertical: 5 * unit,
    borderRadius: 22,
    lineHeight: 22,
    backgroundColor: colors.searchTextInput.hex,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 12 * unit, height: 12 * unit },
});

/** Browsers let a field grow with its text only on demand. */
const growing = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as object) : undefined;

export function ChatInputView() {
  const { roomId, partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const text = useAppSelector(chatTextSelector(roomId)) ?? '';
  const isEmpty = text.trim() === '';
  const { userId: targetUserId } = partner;
  if (targetUserId === undefined) return null;

  const sendText = () =>
    dispatch(postChatMessageRequested({ messageType: 'text', roomId, message: text, targetUserId }));

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <TextInput
          multiline
          value={text}
          onChangeText={(next) => dispatch(changeChatText(roomId, next))}
          placeholder={t('chat.TypeYourMessage')}
          accessibilityLabel={t('chat.TypeYourMessage')}
          style={[styles.input, growing]}
        />
        <Pressable
          accessibilityLabel={t('chat.Send')}
          disabled={isEmpty}
          aria-disabled={isEmpty}
          onPress={sendText}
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
    </View>
  );
}
