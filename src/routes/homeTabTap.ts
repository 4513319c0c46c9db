/** Tells the lists of the home tab that it was tapped while it is in front: they go back to their top. */
const listeners = new Map<string, Set<() => void>>();

export function homeTabTapOn(event: string, handler: () => void): () => void {
  const handlers = listeners.get(event) ?? new Set();
  listeners.set(event, handlers.add(handler));
  return () => void handlers.delete(handler);
}

export const sendHomeTabTapEvent = (event: string): void =>
  listeners.get(event)?.forEach((handler) => handler());
