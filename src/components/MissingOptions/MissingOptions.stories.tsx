/*
 * Shows both states of the placeholder: the spinner, and the text with a retry button that does
 * nothing here.
 */
import type { Stories } from '@/catalogue/stories';

import { MissingOptions } from './MissingOptions';

export const stories: Stories = {
  'on their way': () => <MissingOptions isLoading onRetry={() => {}} />,
  'not come': () => <MissingOptions isLoading={false} onRetry={() => {}} />,
};
