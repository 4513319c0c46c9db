import successIcon from '@assets/icons/setting_email/success_icon.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { Toast } from './Toast';

const white = { tintColor: theme.colors.white.hex };

export const stories: Stories = {
  'Comes and goes': () => <Toast icon={successIcon} message={t('common.Saved')} iconStyle={white} />,
  Stays: () => <Toast icon={successIcon} message={t('common.Saved')} iconStyle={white} stays />,
};
