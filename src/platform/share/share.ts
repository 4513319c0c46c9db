import { Share as SystemShare } from 'react-native';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { Share } from './contract';

export const share: Share = async (content) => {
  const { action } = await duringSystemSheet(() => SystemShare.share(content));
  return action === SystemShare.dismissedAction ? 'dismissed' : 'shared';
};
