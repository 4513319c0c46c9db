/*
 * Catalogue entry that stretches the fade to 1.5 seconds, six times the default, so that it can be
 * watched.
 */
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { FadeInView } from './FadeInView';

export const stories: Stories = {
  Slow: () => (
    <FadeInView duration={1500}>
      <Text>{t('common.Saved')}</Text>
    </FadeInView>
  ),
};
