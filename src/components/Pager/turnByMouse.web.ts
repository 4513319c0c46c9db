import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

type Scroller = ComponentRef<typeof ScrollView> | null;

/** In points: below it, a press is a press. */
const still = 8;
/** In points and milliseconds: such a pull leads on to the next page. */
const turn = { distance: 60, quick: 30, quickMs: 250 };
/** By then a page has come to its place. */
const turningMs = 600;

const scrollsSideways = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

/** What a finger does by itself a mouse has to be taught: to pull pages, and the strips that stand on them. */
export function turnByMouse(scroller: Scroller): (() => void) | undefined {
  const pager = scroller?.getScrollableNode() as HTMLElement | undefined;
  if (!pager) return undefined;
  let pulled: { element: HTMLElement; left: number; x: number; at: number } | undefined;
  let isPulling = false;

  const begin = (event: MouseEvent) => {
    isPulling = false;
    if (event.button !== 0 || !(event.target instanceof HTMLElement)) return;
    let element = event.target;
    while (element !== pager && !scrollsSideways(element) && element.parentElement) {
      element = element.parentElement;
    }
    pulled = { element, left: element.scrollLeft, x: event.clientX, at: event.timeStamp };
  };
  const pull = (event: MouseEvent) => {
    if (!pulled) return;
    const distance = event.clientX - pulled.x;
    if (!isPulling && Math.abs(distance) < still) return;
    isPulling = true;
    getSelection()?.removeAllRanges();
    if (pulled.element === pager) pager.style.scrollSnapType = 'none';
    pulled.element.scrollLeft = pulled.left - distance;
  };
  const end = (event: MouseEvent) => {
    if (!pulled) return;
    const { element, left, x, at } = pulled;
    pulled = undefined;
    if (!isPulling || element !== pager) return;
    const distance = x - event.clientX;
    const isQuick = event.timeStamp - at < turn.quickMs;
    const pages = Math.abs(distance) > (isQuick ? turn.quick : turn.distance) ? Math.sign(distance) : 0;
    // Its own `scrollTo` is the toolkit's.
    pager.scrollBy({ left: left + pages * pager.clientWidth - pager.scrollLeft, behavior: 'smooth' });
    setTimeout(() => void (pager.style.scrollSnapType = 'x mandatory'), turningMs);
  };

  const ending = new AbortController();
  const { signal } = ending;
  pager.addEventListener('mousedown', begin, { signal });
  window.addEventListener('mousemove', pull, { signal });
  window.addEventListener('mouseup', end, { signal });
  pager.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  // What lay under the mouse wasn't meant.
  const swallow = (event: Event) => {
    if (isPulling) event.stopPropagation();
    isPulling = false;
  };
  pager.addEventListener('click', swallow, { signal, capture: true });
  return () => ending.abort();
}
