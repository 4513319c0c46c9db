import circle from '@assets/icons/floating-button/floating-circle.webp';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { ImageBackground } from './ImageBackground';

export const stories: Stories = {
  'Content on a picture': () => (
    <ImageBackground
      source={circle}
      style={{ width: 120, height: 120, alignItems: 'center', justifyContent: 'center' }}
    >
      <Text>{t('common.OK')}</Text>
    </ImageBackground>
  ),
};
