/*
 * Shows the button enabled and disabled with the same label.
 */
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { RoundButton } from './RoundButton';

/**
 * RoundButton's own styles have neither border nor background, so this outline makes its shape
 * visible.
 */
const style = { borderWidth: 1, borderColor: theme.colors.quorelPurple.hex };

export const stories: Stories = {
  Enabled: () => (
    <RoundButton style={style}>
      <Text>{t('common.SeeMore')}</Text>
    </RoundButton>
  ),
  Disabled: () => (
    <RoundButton disabled style={style}>
      <Text>{t('common.SeeMore')}</Text>
    </RoundButton>
  ),
};
