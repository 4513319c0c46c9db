import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';

import send from '@assets/icons/message_list/fixed_send_button.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { fetchMessageTemplateRequested } from '@/features/messageTemplate/actions';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const side = 32 * unit;
const styles = StyleSheet.create({
  button: {
    width: side,
    height: side,
    borderRadius: side / 2,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
  },
  image: { width: side, height: side },
  label: {
    position: 'absolute',
    bottom: 5.5 * unit,
    width: '100%',
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.smallest.pixels,
    fontWeight: theme.fontWeights.medium.numerical,
    textAlign: 'center',
  },
});

/** The way to write to many new matches at once. */
export function BulkSendButton() {
  const dispatch = useAppDispatch();
  // The message begins with it.
  useEffect(() => void dispatch(fetchMessageTemplateRequested()), [dispatch]);
  return (
    <Pressable
      accessibilityLabel={t('messages.bulkSendMessage.ScreenHeaderName')}
      onPress={() => navigateTo(RouteName.SendBulkMessage)}
      style={styles.button}
    >
      <Image source={send} style={styles.image} />
      <Text numberOfLines={1} style={styles.label}>
        {t('messages.bulkSendMessage.InBulk')}
      </Text>
    </Pressable>
  );
}
