import { settings } from '@/platform/settings/settings';

/** Whether this build is the component catalogue. */
export const isStorybook = settings.STORYBOOK !== '';
