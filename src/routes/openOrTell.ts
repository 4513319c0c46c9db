import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { openLink } from '@/platform/links/links';

/** For links to other apps that a member follows on purpose: says so where none of them takes it. */
export const openOrTell = (link: string): Promise<void> =>
  openLink(link).catch(() => showAlert(undefined, t('common.NoApp')));
