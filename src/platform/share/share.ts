/*
 * Shows the system's share sheet under systemScreen.during, which counts it as open until it is
 * done.
 */
import { Share as SystemShare } from 'react-native';

import { systemScreen } from '../systemSheet/systemScreen';
import type { Share } from './contract';

export const share: Share = async (content) => {
  const { action } = await systemScreen.during(() => SystemShare.share(content));
  // Android never tells of a dismissal, so there the answer is 'shared' either way.
  return action === SystemShare.dismissedAction ? 'dismissed' : 'shared';
};
