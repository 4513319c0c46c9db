/*
 * Turns a screen's flag into calls of showAlert and draws nothing itself. A ref marks an alert
 * that still waits for its answer, so a flag that falls and rises meanwhile opens no second one.
 * An answer clears that mark and raises a count, which runs the effect again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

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
  const isShown = useRef(false);
  const [answers, setAnswers] = useState(0);

  // Reads the texts and handlers of the latest render without being a dependency of the effect, so
  // new handlers alone don't ask again.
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
        // If the caller lowers its flag here, that and the new count are rendered together, and
        // the effect then finds the flag down.
        onPress?.();
        isShown.current = false;
        setAnswers((count) => count + 1);
      },
    });
    // An empty or missing confirm text drops its button; the dismiss button is there in any case.
    showAlert(
      alertHeader,
      alertBody,
      [
        { ...button(dismissText, onDismiss), style: 'cancel' },
        ...(confirmText ? [button(confirmText, onConfirm)] : []),
        ...(confirmText2 ? [button(confirmText2, onConfirm2)] : []),
      ],
      { cancelable: false },
    );
  });

  useEffect(() => {
    if (!isOpen || isShown.current) return;
    isShown.current = true;
    open();
    // A flag that is still up after an answer asks again.
  }, [isOpen, answers]);

  return null;
}
