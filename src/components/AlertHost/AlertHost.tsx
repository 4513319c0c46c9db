/*
 * Draws the alert at the head of the `drawnAlerts` queue as a card over the screen. `AlertHost`
 * decides which ways out exist besides the buttons, and `Card` lays out texts and buttons by the
 * rules of `buttons.ts`. Each way out ends in `close`, which makes room for the next alert in the
 * queue.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { Overlay } from '@/components/Overlay/Overlay';
import { useFirst } from '@/components/PlatformHosts/useFirst';
import { useLast } from '@/components/PlatformHosts/useLast';
import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import type { AlertButton } from '@/platform/alert/contract';
import { drawnAlerts, type DrawnAlert } from '@/platform/alert/drawnAlerts';
import type { Queued } from '@/platform/hosts/queue';
import { theme } from '@/theme/theme';

import { areSideBySide, buttonLooks, initialButton, type Look } from './buttons';

const { colors } = theme;

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 312,
    maxHeight: '90%',
    borderRadius: 20,
    backgroundColor: colors.white.hex,
    boxShadow: '0px 16px 40px rgba(36, 28, 48, 0.24)',
  },
  texts: { paddingHorizontal: 24, paddingTop: 26, paddingBottom: 4, gap: 8 },
  title: {
    color: colors.primaryText.hex,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '700',
    textAlign: 'center',
  },
  message: {
    color: colors.secondaryText.hex,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  buttons: { padding: 16, paddingTop: 18, gap: 8 },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    borderRadius: 24,
    paddingHorizontal: 12,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  inRow: { flex: 1 },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center' },
});

const fills: Record<Look, { backgroundColor: string; color: string }> = {
  main: { backgroundColor: colors.quorelPurple.hex, color: colors.white.hex },
  danger: { backgroundColor: colors.buttonRed.hex, color: colors.white.hex },
  other: { backgroundColor: colors.statusButtonBackground.hex, color: colors.quorelPurple.hex },
  cancel: { backgroundColor: colors.backgroundGray.hex, color: colors.secondaryText.hex },
};

/**
 * An alert without buttons gets an OK that has no `onPress` and so just closes it. Host and card
 * both read the buttons through here, so they agree on what is shown.
 */
const buttonsOf = (alert: DrawnAlert): readonly AlertButton[] =>
  alert.buttons.length > 0 ? alert.buttons : [{ text: t('common.OK') }];

/**
 * Removal comes first, so an `onPress` that shows another alert finds this one gone. It succeeds
 * once for each alert, so a double click runs the answer once. Without an answer the alert goes
 * silently.
 */
function close(alert: Queued<DrawnAlert>, answer?: AlertButton) {
  if (drawnAlerts.remove(alert.id)) answer?.onPress?.();
}

function Card({ alert }: { alert: Queued<DrawnAlert> }) {
  // Either text may be empty and is then left out. A message without a title takes the title's
  // look, so the card still has a headline.
  const { title, message } = alert;
  const buttons = buttonsOf(alert);
  const looks = buttonLooks(buttons);
  // "Stay" and "Sign out" measure 4.4 and 8.8, both within the limit of 13, so they share a row.
  // Twelve Latin letters measure 13.2 and put the buttons below each other.
  const sideBySide = areSideBySide(buttons);
  const first = useRef<ComponentRef<typeof View>>(null);
  // Runs once for each mounted card. The host gives the card the alert's id as its key; without it
  // the next alert would reuse the card, and the focus would not move to that alert's own initial
  // button.
  useEffect(() => first.current?.focus(), []);

  return (
    <View pointerEvents="box-none" style={styles.middle}>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.texts} alwaysBounceVertical={false}>
          {title !== '' && (
            <Text {...balanced} style={styles.title}>
              {title}
            </Text>
          )}
          {message !== '' && (
            <Text {...balanced} style={title === '' ? styles.title : styles.message}>
              {message}
            </Text>
          )}
        </ScrollView>
        <View style={[styles.buttons, sideBySide && styles.row]}>
          {buttons.map((button, index) => {
            // `looks` has one entry for each button at the same index, so the fallback doesn't
            // come into play.
            const { color, backgroundColor } = fills[looks[index] ?? 'other'];
            return (
              <Pressable
                key={index}
                ref={index === initialButton(buttons) ? first : undefined}
                onPress={() => close(alert, button)}
                style={[styles.button, { backgroundColor }, sideBySide && styles.inRow]}
              >
                <Text style={[styles.label, { color }]}>{button.text}</Text>
              </Pressable>
            );
          })}
        </View>
      </View>
      <PressGuard />
    </View>
  );
}

/** The alerts of a browser, which has none that fit: one at a time, in the order in which they came. */
export function AlertHost() {
  // `alert` outlasts `first`: when the queue runs empty the overlay turns invisible but still has
  // a card to draw.
  const first = useFirst(drawnAlerts);
  const alert = useLast(first);
  if (!alert) return null;
  // A dismissal is possible if the alert is cancelable or has a cancel button, and it counts as a
  // press on that button. A press beside the card needs `cancelable` and gives no answer, even
  // where a cancel button exists. With "Stay" as the cancel button and no `cancelable`, Escape
  // means "Stay", while `onPressBeside` is null.
  const cancel = buttonsOf(alert).find(({ style }) => style === 'cancel');
  return (
    <Overlay
      isAlert
      isVisible={first !== undefined}
      name={[alert.title, alert.message].filter(Boolean).join('\n')}
      onDismiss={alert.cancelable || cancel ? () => close(alert, cancel) : undefined}
      onPressBeside={alert.cancelable ? () => close(alert) : null}
    >
      <Card key={alert.id} alert={alert} />
    </Overlay>
  );
}
