/*
 * A controlled checkbox row: a text that takes up the free width, with a check mark after it. The
 * row keeps no state of its own. A press hands `!isOn` to `onChange`, and the mark changes only
 * once the parent renders with the new `isOn`. The picture is drawn in both states and only its
 * tint differs, so the text doesn't shift.
 */
import { StyleSheet } from 'react-native';

import check from '@assets/icons/profile-detail/check_blue.webp';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 * unit, minHeight: 24 * unit },
  text: { flex: 1, fontSize: fontSizes.small.pixels },
  check: { width: 12 * unit, height: 12 * unit },
});

interface HideMatchedRowProps {
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** Whether those whom the member has matched with already are to see it. */
export const HideMatchedRow = ({ text, isOn, onChange }: HideMatchedRowProps) => (
  <Pressable role="checkbox" aria-checked={isOn} onPress={() => onChange(!isOn)} style={styles.row}>
    <Text {...balanced} style={styles.text}>
      {text}
    </Text>
    <Image
      source={check}
      style={[styles.check, { tintColor: (isOn ? colors.online : colors.offlineDot).hex }]}
    />
  </Pressable>
);
