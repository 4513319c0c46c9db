/*
 * Shows the button in both of its named kinds, and once without a type, where icon and label come
 * from the caller.
 */
import heart from '@assets/icons/profile-detail/heart.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { ButtonWithIcon } from './ButtonWithIcon';

export const stories: Stories = {
  SendMessage: () => <ButtonWithIcon type="SendMessage" />,
  Match: () => <ButtonWithIcon type="Match" />,
  'Any other': () => <ButtonWithIcon iconSource={heart} text={t('main.tab.Like')} />,
};
