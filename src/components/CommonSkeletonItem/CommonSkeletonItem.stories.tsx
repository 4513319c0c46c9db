/*
 * The placeholder row takes no props, so the component itself is the story.
 */
import type { Stories } from '@/catalogue/stories';

import { CommonSkeletonItem } from './CommonSkeletonItem';

export const stories: Stories = { loading: CommonSkeletonItem };
