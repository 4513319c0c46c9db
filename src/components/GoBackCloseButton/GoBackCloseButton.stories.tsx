import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { GoBackCloseButton } from './GoBackCloseButton';

export const stories: Stories = {
  'steps back': () => <GoBackCloseButton />,
  'on a dark ground': () => (
    <View style={{ backgroundColor: theme.colors.black.hex }}>
      <GoBackCloseButton white onPress={() => undefined} />
    </View>
  ),
};
