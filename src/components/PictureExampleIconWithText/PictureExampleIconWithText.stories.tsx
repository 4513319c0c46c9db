/*
 * Shows a marked and an unmarked example side by side. The first leaves out `bad` and gets the
 * mark by default; the second has to switch it off.
 */
import { View } from 'react-native';

import bad from '@assets/icons/profile-registration/landscape.webp';
import good from '@assets/icons/profile-registration/good-picture-left-woman.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { PictureExampleIconWithText } from './PictureExampleIconWithText';

export const stories: Stories = {
  'Bad and good': () => (
    <View style={{ flexDirection: 'row' }}>
      <PictureExampleIconWithText examplePicture={bad} text={t('common.No')} />
      <PictureExampleIconWithText examplePicture={good} text={t('common.Yes')} bad={false} />
    </View>
  ),
};
