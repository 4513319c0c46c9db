/*
 * Shows each badge at its usual size, and the VIP one also at 8 base units.
 */
import type { Stories } from '@/catalogue/stories';

import { GoldIcon, IncomeCertificationIcon, VipIcon } from './BadgeIcon';

export const stories: Stories = {
  VipIcon: () => <VipIcon />,
  GoldIcon: () => <GoldIcon />,
  IncomeCertificationIcon: () => <IncomeCertificationIcon />,
  small: () => <VipIcon iconSize={8} />,
};
