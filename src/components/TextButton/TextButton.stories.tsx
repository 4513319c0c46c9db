import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { TextButton } from './TextButton';

export const stories: Stories = {
  Enabled: () => <TextButton text={t('common.Done')} />,
  Disabled: () => <TextButton text={t('common.Done')} textColor={theme.colors.greyText.hex} disabled />,
};
