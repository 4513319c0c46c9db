import { useState } from 'react';

/** What is shown until it has left the screen, though its queue no longer holds it. */
export function useLast<T>(value: T | undefined): T | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
