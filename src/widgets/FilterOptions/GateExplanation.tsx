/*
 * An alert whose visibility is its data: it is open as long as `alert` is defined. Both buttons
 * end in `onClose`, on which the parent has to drop the alert, since nothing in here hides it.
 */
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import { t } from '@/localization/translate';

import type { GateAlert } from './gates';

interface GateExplanationProps {
  alert: GateAlert | undefined;
  onClose: () => void;
}

/** Tells what a filter takes that the member lacks, and leads there. */
export const GateExplanation = ({ alert, onClose }: GateExplanationProps) => (
  <CommonAlert
    isOpen={alert !== undefined}
    alertHeader={alert?.alertHeader}
    alertBody={alert?.alertBody}
    dismissText={t('common.Close')}
    onDismiss={onClose}
    confirmText={t('common.SeeMore')}
    onConfirm={() => {
      alert?.leadOn();
      onClose();
    }}
  />
);
