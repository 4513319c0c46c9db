/*
 * Drags a sheet in the browser with plain DOM events. The state of one drag lives in the closure
 * of followPull: begin decides whether a pull may start, follow turns movements into a transform
 * and a speed, and end lets the sheet slide back or calls leave. The returned function removes the
 * listeners and the waiting timer.
 */
import { isPulledAway, keptOpenAfterMs } from './pull';

interface Point {
  x: number;
  y: number;
  at: number;
}

/** What would scroll under the finger. */
function scrollerAt(target: EventTarget | null, sheet: HTMLElement): HTMLElement | undefined {
  for (
    let element = target as HTMLElement | null;
    element && element !== sheet;
    element = element.parentElement
  ) {
    const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowY);
    // A box that could scroll but has nothing to scroll is passed over, so it doesn't hold the
    // sheet back.
    if (scrolls && element.scrollHeight > element.clientHeight) return element;
  }
  return undefined;
}

const pointOf = (event: TouchEvent | MouseEvent): Point => {
  const { clientX, clientY } = 'touches' in event ? (event.touches[0] ?? { clientX: 0, clientY: 0 }) : event;
  return { x: clientX, y: clientY, at: event.timeStamp };
};

/** Lets the sheet follow a finger or mouse down; `leave` is called when it was pulled away. Returns how to stop. */
export function followPull(sheet: HTMLElement, leave: () => void): () => void {
  let start: Point | undefined;
  let last: Point | undefined;
  let speed = 0;
  let isPulled = false;
  let kept: ReturnType<typeof setTimeout> | undefined;

  const move = (distance: number, isFollowing: boolean) => {
    // Without a transition the sheet keeps up with the finger; only the way back is animated.
    sheet.style.transition = isFollowing ? 'none' : 'transform 200ms cubic-bezier(0.2, 0.8, 0.2, 1)';
    sheet.style.transform = distance > 0 ? `translateY(${distance}px)` : '';
  };
  const begin = (event: TouchEvent | MouseEvent) => {
    const isField = event.target instanceof Element && event.target.closest('input, textarea');
    const scroller = scrollerAt(event.target, sheet);
    isPulled = false;
    speed = 0;
    const isWheel = scroller !== undefined && getComputedStyle(scroller).overscrollBehaviorY === 'contain';
    const isAtTop = !scroller || (scroller.scrollTop <= 0 && !isWheel);
    // A mouse drag in a field selects text, so it pulls nothing; a finger there still may. Only
    // mouse events have a button.
    start = isAtTop && !(isField && 'button' in event) ? pointOf(event) : undefined;
    last = start;
  };
  const follow = (event: TouchEvent | MouseEvent) => {
    if (!start || !last) return;
    const now = pointOf(event);
    const down = now.y - start.y;
    // The first movement decides: the browser asks only then whether it may scroll.
    if (!isPulled && (down <= 0 || Math.abs(now.x - start.x) > down)) {
      // Up to 3 points either way nothing is decided. Beyond that, a movement of 10 sideways and 5
      // down ends the pull until the next touch.
      if (Math.abs(down) > 3 || Math.abs(now.x - start.x) > 3) start = undefined;
      return;
    }
    if (!isPulled && down < 4) return;
    isPulled = true;
    event.preventDefault();
    // In points a second: 10 points in 5 ms make 2000. At least 1 ms is assumed, so equal time
    // stamps don't divide by zero.
    speed = ((now.y - last.y) / Math.max(1, now.at - last.at)) * 1000;
    last = now;
    move(Math.max(0, down), true);
  };
  const end = () => {
    if (!start || !last || !isPulled) return void (start = undefined);
    // Measured from the last movement, since the event that ends a touch lists no finger.
    const distance = last.y - start.y;
    start = undefined;
    if (!isPulledAway(distance, speed)) return move(0, false);
    leave();
    kept = setTimeout(() => move(0, false), keptOpenAfterMs);
  };

  const beginByMouse = (event: MouseEvent) => event.button === 0 && begin(event);
  sheet.addEventListener('touchstart', begin, { passive: true });
  // Must not be passive, or preventDefault in follow would have no effect and the browser would
  // scroll.
  sheet.addEventListener('touchmove', follow, { passive: false });
  sheet.addEventListener('touchend', end);
  sheet.addEventListener('touchcancel', end);
  sheet.addEventListener('mousedown', beginByMouse);
  // On the window, because a mouse may leave the sheet while it drags.
  window.addEventListener('mousemove', follow);
  window.addEventListener('mouseup', end);
  return () => {
    clearTimeout(kept);
    sheet.removeEventListener('touchstart', begin);
    sheet.removeEventListener('touchmove', follow);
    sheet.removeEventListener('touchend', end);
    sheet.removeEventListener('touchcancel', end);
    sheet.removeEventListener('mousedown', beginByMouse);
    window.removeEventListener('mousemove', follow);
    window.removeEventListener('mouseup', end);
  };
}
