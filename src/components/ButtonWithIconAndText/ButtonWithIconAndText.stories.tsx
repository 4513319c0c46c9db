/*
 * Catalogue entries for the button with an icon, one enabled and one disabled; neither passes a
 * handler, so a press does nothing here.
 */
import mail from '@assets/icons/mail/mail.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { ButtonWithIconAndText } from './ButtonWithIconAndText';

export const stories: Stories = {
  button: () => <ButtonWithIconAndText iconSource={mail} text={t('likes.buttons.SendMessage')} />,
  disabled: () => <ButtonWithIconAndText iconSource={mail} text={t('likes.buttons.SendMessage')} disabled />,
};
