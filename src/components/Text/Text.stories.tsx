import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { Text } from './Text';

export const stories: Stories = {
  Default: () => <Text>{t('common.crash.Message')}</Text>,
  'One line': () => <Text numberOfLines={1}>{t('common.crash.Message')}</Text>,
};
