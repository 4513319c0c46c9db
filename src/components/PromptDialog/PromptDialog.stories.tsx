/*
 * Shows the dialog open with a name filled in, so its submit button stays dimmed until the text is
 * changed; both callbacks do nothing.
 */
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { PromptDialog } from './PromptDialog';

const nothing = () => {};

export const stories: Stories = {
  'A new name': () => (
    <PromptDialog
      isVisible
      title={t('favoriteFolder.renameFolder.dialog.Title')}
      initialText="2026"
      maxLength={12}
      submitText={t('favoriteFolder.renameFolder.dialog.Button')}
      onCancel={nothing}
      onSubmit={nothing}
    />
  ),
};
