import { StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

export interface MissingOptionsProps {
  isLoading: boolean;
  onRetry: () => void;
  /** Says what is missing, where it isn't the options. */
  text?: string;
}

const styles = StyleSheet.create({
  box: { minHeight: 88, alignItems: 'center', justifyContent: 'center', padding: 4 * unit },
  text: { color: theme.colors.greyText.hex, fontSize: theme.fontSizes.smaller.pixels, textAlign: 'center' },
});

/** Stands where there is nothing to choose from yet: without it, a lost request would be the end of the matter. */
export const MissingOptions = ({
  isLoading,
  onRetry,
  text = t('profileRegistration.OptionsMissing'),
}: MissingOptionsProps) => (
  <View style={styles.box}>
    {isLoading ? (
      <Spinner />
    ) : (
      <>
        <Text {...balanced} style={styles.text}>
          {text}
        </Text>
        <TextButton text={t('profileRegistration.Retry')} onPress={onRetry} />
      </>
    )}
  </View>
);
