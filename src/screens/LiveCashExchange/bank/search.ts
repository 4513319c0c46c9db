import { useEffect, useRef, useState } from 'react';

import type { BankSearch } from '@/features/editBank/records';

/** What the text is: a code, how a name is read, or a name; nothing stands for the whole list. */
export function searchOf(text: string): BankSearch | undefined {
  if (text === '') return undefined;
  // Blanks alone count as a number, as the service expects it.
  if (!Number.isNaN(Number(text))) return { code: text };
  return /^[\u3041-\u3093\u30FC\u3000]+$/.test(text) ? { hira: text } : { name: text };
}

const quietMs = 200;

/** The first letter counts at once; those that follow quickly, once the typing rests. */
export function useRestingText(text: string): string {
  const [resting, setResting] = useState(text);
  const lastChange = useRef(0);
  useEffect(() => {
    const now = Date.now();
    const isFirst = now - lastChange.current >= quietMs;
    lastChange.current = now;
    if (isFirst) return setResting(text);
    const timer = setTimeout(() => setResting(text), quietMs);
    return () => clearTimeout(timer);
  }, [text]);
  return resting;
}
