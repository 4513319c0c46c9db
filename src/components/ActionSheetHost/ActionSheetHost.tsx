import { use } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Layer } from '@/components/PlatformHosts/Layer';
import { useFirst } from '@/components/PlatformHosts/useFirst';
import { Text } from '@/components/Text/Text';
import { drawnSheets, type DrawnSheet } from '@/platform/actionSheet/drawnSheets';
import type { Queued } from '@/platform/hosts/queue';
import { theme } from '@/theme/theme';

const { colors } = theme;

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '85%',
    paddingTop: 8,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white.hex,
    boxShadow: '0px -8px 32px rgba(36, 28, 48, 0.16)',
  },
  grip: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    marginBottom: 4,
    backgroundColor: colors.lightGray.hex,
  },
  title: {
    paddingHorizontal: 24,
    paddingTop: 12,
    paddingBottom: 10,
    color: colors.greyText.hex,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  option: { minHeight: 54, paddingHorizontal: 24, paddingVertical: 14, justifyContent: 'center' },
  pressed: { backgroundColor: colors.backgroundGray.hex },
  label: { color: colors.primaryText.hex, fontSize: 17, lineHeight: 24, textAlign: 'center' },
  destructive: { color: colors.accentRed.hex },
  cancel: { color: colors.greyText.hex, fontWeight: '600' },
  apart: { borderTopWidth: 1, borderTopColor: colors.brightGray.hex, marginTop: 4 },
});

function Sheet({ sheet }: { sheet: Queued<DrawnSheet> }) {
  const { title, options, cancelButtonIndex, destructiveButtonIndex, onSelect, onDismiss } = sheet;
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  function close(index?: number) {
    if (!drawnSheets.remove(sheet.id)) return;
    if (index === undefined) onDismiss?.();
    else onSelect(index);
  }
  const entry = (text: string, index: number) => (
    <Pressable
      key={index}
      role="button"
      onPress={() => close(index)}
      style={({ pressed }) => [
        styles.option,
        index === cancelButtonIndex && styles.apart,
        pressed && styles.pressed,
      ]}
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
  const cancelText = cancelButtonIndex === undefined ? undefined : options[cancelButtonIndex];
  return (
    <Layer atBottom onOutsidePress={() => close()} onDismiss={() => close()}>
      <View role="dialog" aria-modal aria-label={title} style={[styles.sheet, { paddingBottom: bottom + 8 }]}>
        <View style={styles.grip} />
        {title !== undefined && <Text style={styles.title}>{title}</Text>}
        <ScrollView alwaysBounceVertical={false}>
          {options.map((text, index) => (index === cancelButtonIndex ? null : entry(text, index)))}
        </ScrollView>
        {cancelText !== undefined && cancelButtonIndex !== undefined && entry(cancelText, cancelButtonIndex)}
      </View>
    </Layer>
  );
}

/** The action sheets of Android and the browser, which have none of their own. */
export function ActionSheetHost() {
  const sheet = useFirst(drawnSheets);
  return sheet && <Sheet key={sheet.id} sheet={sheet} />;
}
