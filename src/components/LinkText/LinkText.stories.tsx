/*
 * Shows the pressable text underlined, and once without the line, where a colour passed as its
 * style marks it as a link.
 */
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { LinkText } from './LinkText';

export const stories: Stories = {
  Underlined: () => <LinkText>{t('common.SeeMore')}</LinkText>,
  Plain: () => (
    <LinkText showUnderline={false} style={{ color: theme.colors.linkBlue.hex }}>
      {t('common.SeeMore')}
    </LinkText>
  ),
};
