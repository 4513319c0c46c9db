import { useState } from 'react';

import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast, type CompletionToastProps } from './CompletionToast';

export interface ToastWhenDoneProps extends Pick<CompletionToastProps, 'message' | 'onCompletion'> {
  isDone: boolean;
}

/** Says what has been done each time that `isDone` becomes true, however soon that is taken back. */
export function ToastWhenDone({ isDone, message, onCompletion }: ToastWhenDoneProps) {
  const [wasDone, setWasDone] = useState(isDone);
  const [times, setTimes] = useState(0);
  if (wasDone !== isDone) {
    setWasDone(isDone);
    if (isDone) setTimes(times + 1);
  }
  if (times === 0) return null;
  const end = () => {
    setTimes(0);
    onCompletion?.();
  };
  return <CompletionToast key={times} icon={check} message={message} onCompletion={end} />;
}
