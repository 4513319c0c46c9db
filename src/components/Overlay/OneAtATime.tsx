import { createContext, use, useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';

let waiting: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}

/** Returns how to leave again. */
function join(id: string, isFirst = false) {
  change(isFirst ? [id, ...waiting] : [...waiting, id]);
  return () => change(waiting.filter((other) => other !== id));
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const WaitsContext = createContext(false);

/** Whether an overlay that wants to be seen, or still is, may be: always, unless others stand before it. */
export function useTurn(isBusy: boolean): boolean {
  const waits = use(WaitsContext);
  const id = useId();
  useEffect(() => (waits && isBusy ? join(id) : undefined), [waits, id, isBusy]);
  return useSyncExternalStore(subscribe, () => !waits || waiting[0] === id);
}

/** Whether what stands here comes by itself. */
export const useIsUnasked = (): boolean => use(WaitsContext);

/** While something is on that nothing unasked may cover, such as a call, they all wait, also the one that shows. */
export function useHoldingTurns(isOn: boolean): void {
  const id = useId();
  useEffect(() => (isOn ? join(id, true) : undefined), [isOn, id]);
}

/**
 * The overlays inside open one after another, in the order in which they ask to: each waits until the one
 * before it has gone. All groups of the client share one queue. What comes unasked belongs here; what a
 * member opens, a call or a short notice doesn't.
 */
export const OneAtATime = ({ children }: { children: ReactNode }) => (
  <WaitsContext value>{children}</WaitsContext>
);

/** A dialog that is opened from an overlay doesn't wait for its opener. */
export const WithoutTurns = ({ children }: { children: ReactNode }) => (
  <WaitsContext value={false}>{children}</WaitsContext>
);
