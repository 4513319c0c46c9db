/*
 * Shows the loading cover over a line of text, once with a message and once without dimming.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { DarkIndicator, type DarkIndicatorProps } from './DarkIndicator';

/**
 * The cover is positioned absolutely, so the fixed height gives it a box to fill.
 */
const Screen = (props: Omit<DarkIndicatorProps, 'loading'>) => (
  <View style={{ height: 200 }}>
    <Text>{t('common.crash.Message')}</Text>
    <DarkIndicator {...props} loading />
  </View>
);

export const stories: Stories = {
  'With a text': () => <Screen text={t('common.Loading')} />,
  Transparent: () => <Screen transparent />,
};
