/*
 * Shows one balance as a column, with a small icon and title in a row and the value in large type
 * below. The title stays on one line, so its font size is worked out from the text and the width
 * in `room`, which assumes three such columns side by side.
 */
import { memo } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { fittedFontSize } from '@/components/fittedFontSize';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

export interface PaidProductLabelProps {
  titleIconImage: ImageSourcePropType;
  titleText: string;
  value: number | string;
  testID?: string;
}

/** For the title of one of three in a row, beside its icon. */
const room = (Layout.screen.width - 20 * unit) / 3 - 18 * unit;

/**
 * The 18 units that `room` takes off are the column's side margins (5 + 5) and the icon with its
 * gap (7 + 1), so a change here has to be made there too.
 */
const styles = StyleSheet.create({
  column: { flex: 1, marginHorizontal: unit * 5, marginBottom: unit * 2 },
  title: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  icon: { width: unit * 7, height: unit * 7, marginRight: unit },
  titleText: {
    color: theme.colors.quorelPink.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.medium.numerical,
  },
  value: {
    textAlign: 'center',
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.moreBold.numerical,
  },
});

/** One balance of the member: an icon, what it counts, and how much is left. */
export const PaidProductLabel = memo(function PaidProductLabel({
  titleIconImage,
  titleText,
  value,
  testID,
}: PaidProductLabelProps) {
  // The column is one element to a screen reader, which reads title and value together. The fitted
  // size stands last in the style list and so wins over the fixed one.
  return (
    <View testID={testID} style={styles.column} accessible accessibilityLabel={`${titleText} ${value}`}>
      <View style={styles.title}>
        <Image source={titleIconImage} resizeMode="contain" style={styles.icon} />
        <Text
          numberOfLines={1}
          style={[
            styles.titleText,
            { fontSize: fittedFontSize(titleText, room, theme.fontSizes.smaller.pixels) },
          ]}
        >
          {titleText}
        </Text>
      </View>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
});
