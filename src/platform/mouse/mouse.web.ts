/** In points: below it, a press is a press. */
const still = 10;
/** In points and milliseconds: such a pull leads on to the next page. */
const turn = { distance: 60, quick: 30, quickMs: 250 };
/** By then a page has come to its place. */
const turningMs = 600;

interface Pull {
  x: number;
  y: number;
  at: number;
  /** What scrolls sideways below the mouse, and where it stood. */
  scroller?: HTMLElement;
  left: number;
  isPage: boolean;
  isMoving: boolean;
}

function scrollerAt(target: Element): HTMLElement | undefined {
  // Whoever pulls over a field marks its words.
  if (target.closest('input, textarea')) return undefined;
  for (let element = target.parentElement; element; element = element.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowX);
    if (scrolls && element.scrollWidth > element.clientWidth) return element;
  }
  return undefined;
}

/**
 * What a finger does by itself a mouse has to be taught: to pull pages and strips sideways, and that whatever it is let
 * go over wasn't pressed.
 */
export function teachMouse(): void {
  let last: Pull | undefined;
  let turning: ReturnType<typeof setTimeout>;
  const settle = () => last?.scroller?.style.removeProperty('scroll-snap-type');

  const begin = (event: MouseEvent) => {
    if (event.button !== 0 || !(event.target instanceof Element)) return;
    clearTimeout(turning);
    settle();
    const scroller = scrollerAt(event.target);
    const isPage = scroller !== undefined && /mandatory/.test(getComputedStyle(scroller).scrollSnapType);
    const { clientX: x, clientY: y, timeStamp: at } = event;
    last = { x, y, at, scroller, left: scroller?.scrollLeft ?? 0, isPage, isMoving: false };
  };
  const pull = (event: MouseEvent) => {
    const isHeld = event.buttons === 1;
    if (!isHeld || !last?.scroller) return;
    const distance = event.clientX - last.x;
    // The tabs on which a strip stands would follow, too.
    if (Math.abs(distance) > Math.abs(event.clientY - last.y)) event.stopPropagation();
    if (!last.isMoving && Math.abs(distance) < still) return;
    last.isMoving = true;
    getSelection()?.removeAllRanges();
    if (last.isPage) last.scroller.style.scrollSnapType = 'none';
    last.scroller.scrollLeft = last.left - distance;
  };
  const end = ({ clientX, timeStamp }: MouseEvent) => {
    if (!last?.scroller || !last.isMoving || !last.isPage) return;
    const { scroller, left, x, at } = last;
    const distance = x - clientX;
    const isQuick = timeStamp - at < turn.quickMs;
    const pages = Math.abs(distance) > (isQuick ? turn.quick : turn.distance) ? Math.sign(distance) : 0;
    // Its own `scrollTo` is the toolkit's.
    scroller.scrollBy({
      left: left + pages * scroller.clientWidth - scroller.scrollLeft,
      behavior: 'smooth',
    });
    turning = setTimeout(settle, turningMs);
  };
  /** Clicks by key, reading voice or code have no place: one of them opens the file chooser. */
  const swallow = (event: MouseEvent) => {
    if (event.detail === 0 || !last) return;
    const distance = Math.hypot(event.clientX - last.x, event.clientY - last.y);
    if (!last.isMoving && distance <= still) return;
    event.preventDefault();
    event.stopPropagation();
  };

  window.addEventListener('mousedown', begin, true);
  window.addEventListener('mousemove', pull, true);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', swallow, true);
  // A browser would carry a picture off.
  window.addEventListener('dragstart', (event) => last?.scroller && event.preventDefault());
}
