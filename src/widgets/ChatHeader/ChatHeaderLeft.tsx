import { HeaderBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: 44, minHeight: 44, marginHorizontal: 0, justifyContent: 'center' },
  name: {
    flexShrink: 1,
    color: theme.colors.black.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** Of the middle, where the partner's face is, with some distance. */
const half = 32;

export const MaxHeaderBackTitleLength = 9;

/** The partner's name beside the way back, which leaves room for their face in the middle. */
export function formatedHeaderBackTitle(name: string): string {
  if (name.length <= MaxHeaderBackTitleLength) return name;
  const begin = name.slice(0, MaxHeaderBackTitleLength - 1);
  // An emoji is two letters long, and nobody can read half of it.
  return `${begin.replace(/[\uD800-\uDBFF]$/, '')}...`;
}

export function ChatHeaderLeft({ name }: { name?: string | null }) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.row, { maxWidth: width / 2 - half }]}>
      <HeaderBackButton
        accessibilityLabel={t('common.Return')}
        displayMode="minimal"
        tintColor={theme.colors.black.hex}
        onPress={navigation.goBack}
        style={styles.button}
      />
      <Text numberOfLines={1} style={styles.name}>
        {formatedHeaderBackTitle(name ?? '')}
      </Text>
    </View>
  );
}
