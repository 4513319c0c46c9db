import { useIsFocused } from '@react-navigation/native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

interface NewsToastProps {
  /** Whether it is done. */
  selector: (state: RootState) => boolean;
  message: string;
}

/** Says that something has just been done on the screen in front: what was done elsewhere has been told there. */
export function NewsToast({ selector, message }: NewsToastProps) {
  const isDone = useAppSelector(selector);
  return useIsFocused() ? <ToastWhenDone isDone={isDone} message={message} /> : null;
}
