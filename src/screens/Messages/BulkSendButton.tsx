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
import { unit } from '@/theme/theme';

import { floating } from './floating';

const styles = StyleSheet.create({ icon: { width: 9 * unit, height: 9 * unit } });

/** The way to write to many new matches at once. */
export function BulkSendButton() {
  const dispatch = useAppDispatch();
  // The message begins with it.
  useEffect(() => void dispatch(fetchMessageTemplateRequested()), [dispatch]);
  return (
    <Pressable
      accessibilityLabel={t('messages.bulkSendMessage.ScreenHeaderName')}
      onPress={() => navigateTo(RouteName.SendBulkMessage)}
      style={floating.pill}
    >
      <Text style={floating.label}>{t('messages.bulkSendMessage.InBulk')}</Text>
      <Image source={send} resizeMode="contain" style={styles.icon} />
    </Pressable>
  );
}
