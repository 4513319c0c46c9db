import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { Platform, View } from 'react-native';

import send from '@assets/icons/chat/send-button.webp';

import { Image } from '@/components/Image/Image';
import { leavesKeyboard } from '@/components/leavesKeyboard';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { growing } from '@/components/TextInput/growing';
import { TextInput } from '@/components/TextInput/TextInput';
import { changeChatText } from '@/features/chat/actions';
import { fetchListMessageTemplateRequested, resetMessageTemplate } from '@/features/messageTemplate/actions';
import { convertMessageTemplate } from '@/features/messageTemplate/partnerName';
import { insertMessageTemplateSelector } from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { inputTextSelector } from './defaultText';
import { inputStyles as styles } from './inputStyles';
import { RoomContext } from '../Room';

const { colors } = theme;

/** Where the message is typed. Nothing else is drawn anew for a keystroke. */
export function MessageField({ onType }: { onType: () => void }) {
  const room = use(RoomContext);
  const dispatch = useAppDispatch();
  const text = useAppSelector(inputTextSelector(room));
  function change(next: string) {
    // Keyboards tell of the same text again as they finish a word.
    if (next !== text) onType();
    dispatch(changeChatText(room.roomId, next));
  }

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

const isInBrowser = Platform.OS === 'web';
/** Else the surface around the form would close the keyboard. */
const staysHere = isInBrowser && {
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
};

interface SendButtonProps {
  /** The text goes out as soon as it is known what it costs. */
  isWaiting: boolean;
  onPress: () => void;
}

export function SendButton({ isWaiting, onPress }: SendButtonProps) {
  const room = use(RoomContext);
  const isEmpty = useAppSelector((state) => inputTextSelector(room)(state).trim() === '');
  return (
    <View {...leavesKeyboard} {...staysHere}>
      {isWaiting ? (
        <Spinner style={styles.button} />
      ) : (
        <Pressable
          accessibilityLabel={t('chat.Send')}
          aria-disabled={isEmpty}
          // Browsers tell nobody of a press on a disabled one, such as the second of a double press, and close the keyboard.
          disabled={isEmpty && !isInBrowser}
          onPress={() => isEmpty || onPress()}
          pressedStyle={isEmpty ? null : undefined}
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
      )}
    </View>
  );
}
