import { HeaderBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackHeaderBackProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { t } from '@/localization/translate';

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, marginHorizontal: 4, justifyContent: 'center' },
});

/** The library's own one is called after the route it leads to, in English, and is smaller than a finger. */
export function BrowserBack({
  canGoBack,
  tintColor,
  testID,
}: NativeStackHeaderBackProps & { testID?: string }) {
  const navigation = useNavigation();
  if (!canGoBack) return null;
  return (
    <HeaderBackButton
      accessibilityLabel={t('common.Return')}
      displayMode="minimal"
      tintColor={tintColor}
      testID={testID}
      onPress={navigation.goBack}
      style={styles.button}
    />
  );
}

export const browserHeaderLeft = (props: NativeStackHeaderBackProps) => <BrowserBack {...props} />;
