import type { Stories } from '@/catalogue/stories';

import { SearchHeader } from './SearchHeader';

export const stories: Stories = { 'no filters': SearchHeader };
