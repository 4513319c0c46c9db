import type { Stories } from '@/catalogue/stories';

import { FooterActivityIndicator } from './FooterActivityIndicator';

export const stories: Stories = { Loading: FooterActivityIndicator };
