/*
 * Shows the button ready, disabled, loading and outlined; the loading one takes no press either,
 * but keeps its colours.
 */
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { NextButton } from './NextButton';

export const stories: Stories = {
  Enabled: () => <NextButton>{t('common.next')}</NextButton>,
  Disabled: () => <NextButton disabled>{t('common.next')}</NextButton>,
  Loading: () => <NextButton loading>{t('common.next')}</NextButton>,
  Outlined: () => <NextButton outlined>{t('common.next')}</NextButton>,
};
