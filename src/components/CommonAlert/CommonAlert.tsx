import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/platform/alert/alert';

export interface CommonAlertProps {
  isOpen?: boolean;
  alertHeader?: string;
  alertBody?: string;
  dismissText?: string;
  onDismiss: () => void;
  confirmText?: string;
  onConfirm: () => void;
  confirmText2?: string;
  onConfirm2?: () => void;
}

/** The system's alert, shown while a screen's flag asks for it. */
export function CommonAlert({ isOpen = false, ...alert }: CommonAlertProps) {
  const [isShown, setShown] = useState(false);

  const open = useEffectEvent(() => {
    const {
      alertHeader,
      alertBody,
      dismissText,
      onDismiss,
      confirmText,
      onConfirm,
      confirmText2,
      onConfirm2,
    } = alert;
    const button = (text: string | undefined, onPress?: () => void) => ({
      text: text ?? '',
      onPress: () => {
        onPress?.();
        setShown(false);
      },
    });
    showAlert(
      alertHeader,
      alertBody,
      [
        { ...button(dismissText, onDismiss), style: 'cancel' },
        button(confirmText, onConfirm),
        ...(confirmText2 ? [button(confirmText2, onConfirm2)] : []),
      ],
      { cancelable: false },
    );
  });

  useEffect(() => {
    if (!isOpen || isShown) return;
    setShown(true);
    open();
  }, [isOpen, isShown]);

  return null;
}
