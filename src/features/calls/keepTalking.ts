import { t } from '@/localization/translate';
import { keepRunning } from '@/platform/keepRunning/keepRunning';
import { theme } from '@/theme/theme';

/** The member is heard, and pays or earns, also while the phone is locked. Its notice doesn't say with whom they talk. */
export const keepTalking = (kind: 'Call' | 'Live'): (() => void) =>
  keepRunning({
    title: t(`calls.ongoing.${kind}`),
    text: t('calls.ongoing.Return'),
    color: theme.colors.quorelPurple.hex,
  });
