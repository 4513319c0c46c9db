/*
 * Shows one notice with two kinds of link, on the plain ground and on a purple one.
 */
import { StyleSheet, View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { AccessFrom } from '@/routes/billingPages';
import { theme } from '@/theme/theme';

import { LinkedText } from './LinkedText';

/**
 * White space follows the client's own link, as that link runs on until it meets some.
 */
const notice =
  'いつもご利用ありがとうございます。\nquorel://dashboard から設定できます。\nhttps://quorel.example/webpages/support';

/**
 * Links are purple by themselves and would vanish on this ground, so text and links both get the
 * white.
 */
const styles = StyleSheet.create({
  sent: { backgroundColor: theme.colors.quorelPurple.hex, padding: 12, borderRadius: 16 },
  onPurple: { color: theme.colors.white.hex },
});

export const stories: Stories = {
  Notice: () => <LinkedText accessFrom={AccessFrom.Notifications}>{notice}</LinkedText>,
  'On purple': () => (
    <View style={styles.sent}>
      <LinkedText accessFrom={AccessFrom.MessageDetail} style={styles.onPurple} linkStyle={styles.onPurple}>
        {notice}
      </LinkedText>
    </View>
  ),
};
