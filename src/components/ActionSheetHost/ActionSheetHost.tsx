/*
 * Draws the action sheet at the head of the `drawnSheets` queue and tells its caller how it was
 * left. A press on an option and a dismissal of the `BottomSheet` both end in `close`, which takes
 * the sheet out of the queue; the host then draws the next one, if any.
 */
import { StyleSheet } from 'react-native';

import { balanced } from '@/components/balanced';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { useFirst } from '@/components/PlatformHosts/useFirst';
import { useLast } from '@/components/PlatformHosts/useLast';
import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { drawnSheets, type DrawnSheet } from '@/platform/actionSheet/drawnSheets';
import type { Queued } from '@/platform/hosts/queue';
import { theme } from '@/theme/theme';

const { colors } = theme;

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 24,
    paddingTop: 12,
    paddingBottom: 10,
    color: colors.greyText.hex,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  question: {
    paddingBottom: 4,
    color: colors.primaryText.hex,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '700',
  },
  message: {
    paddingHorizontal: 24,
    paddingBottom: 12,
    color: colors.greyText.hex,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
  },
  option: { minHeight: 54, paddingHorizontal: 24, paddingVertical: 14, justifyContent: 'center' },
  pressed: { backgroundColor: colors.backgroundGray.hex },
  label: { color: colors.primaryText.hex, fontSize: 17, lineHeight: 24, textAlign: 'center' },
  destructive: { color: colors.accentRed.hex },
  cancel: { color: colors.greyText.hex, fontWeight: '600' },
  apart: { borderTopWidth: 1, borderTopColor: colors.brightGray.hex, marginTop: 4 },
});

/**
 * With an index an option was pressed; without one the sheet was left unanswered. The sheet leaves
 * the queue before its callback runs, so the callback may show another sheet at once.
 */
function close(sheet: Queued<DrawnSheet>, index?: number) {
  // A sheet that has already gone can't be removed again, so a second press, or a dismissal that
  // follows a choice, calls nothing.
  if (!drawnSheets.remove(sheet.id)) return;
  // Compared with `undefined` because 0 is a valid index: where "Cancel" comes first in the
  // options, a press on it must reach `onSelect(0)` and not `onDismiss`.
  if (index === undefined) sheet.onDismiss?.();
  else sheet.onSelect(index);
}

/**
 * The cancel option is drawn last, below the scrolling part, so that it stays in view however long
 * the list is. Each option still reports its index in the caller's list: "Cancel", "Album",
 * "Camera" with `cancelButtonIndex` 0 appear as Album, Camera, Cancel, and Camera reports 2.
 */
function Choices({ sheet }: { sheet: Queued<DrawnSheet> }) {
  const { title, message, options, cancelButtonIndex, destructiveButtonIndex } = sheet;
  const entry = (text: string, index: number) => (
    <Pressable
      key={index}
      onPress={() => close(sheet, index)}
      style={[styles.option, index === cancelButtonIndex && styles.apart]}
      pressedStyle={styles.pressed}
    >
      <Text
        style={[
          styles.label,
          index === destructiveButtonIndex && styles.destructive,
          index === cancelButtonIndex && styles.cancel,
        ]}
      >
        {text}
      </Text>
    </Pressable>
  );
  // An index beyond the options gives `undefined` here, and then no cancel row is drawn.
  const cancelText = cancelButtonIndex === undefined ? undefined : options[cancelButtonIndex];
  // A title with a message below it is drawn larger and darker, as a question; alone it is a small
  // grey caption.
  return (
    <>
      {title !== undefined && (
        <Text {...balanced} style={[styles.title, message !== undefined && styles.question]}>
          {title}
        </Text>
      )}
      {message !== undefined && (
        <Text {...balanced} style={styles.message}>
          {message}
        </Text>
      )}
      <SheetScrollView>
        {options.map((text, index) => (index === cancelButtonIndex ? null : entry(text, index)))}
      </SheetScrollView>
      {cancelText !== undefined && cancelButtonIndex !== undefined && entry(cancelText, cancelButtonIndex)}
      {/* One sheet may lead to the next at once, in the same place. */}
      <PressGuard />
    </>
  );
}

/** The action sheets of Android and the browser, which have none of their own. */
export function ActionSheetHost() {
  // The two part when the queue runs empty: `first` becomes undefined and hides the sheet, while
  // `sheet` still holds the one just closed, so its contents remain to be drawn.
  const first = useFirst(drawnSheets);
  const sheet = useLast(first);
  if (!sheet) return null;
  return (
    <BottomSheet
      isVisible={first !== undefined}
      name={sheet.title ?? t('common.Menu')}
      hasGrip
      onDismiss={() => close(sheet)}
    >
      <Choices key={sheet.id} sheet={sheet} />
    </BottomSheet>
  );
}
