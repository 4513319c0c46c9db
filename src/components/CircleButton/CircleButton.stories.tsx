/*
 * The round button in its four looks: enabled, loading, disabled and done.
 */
import letter from '@assets/icons/profile-detail/letter.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { CircleButton, type CircleButtonProps } from './CircleButton';

/**
 * Returns a component rather than an element; the state is spread last, so it can override the
 * icon and name too.
 */
const button = (state: Partial<CircleButtonProps>) => () => (
  <CircleButton icon={letter} name={t('likes.buttons.SendMessage')} {...state} />
);

export const stories: Stories = {
  Enabled: button({}),
  Loading: button({ loading: true }),
  Disabled: button({ disabled: true }),
  Done: button({ done: true }),
};
