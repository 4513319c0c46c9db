/** A page that nobody looks at paints nothing; its work begins all the same. */
const unpaintedMs = 500;

/** Runs the work as soon as what was drawn last is on the screen. */
export function afterPaint(work: () => void): void {
  let isDue = true;
  const run = () => {
    if (isDue) work();
    isDue = false;
  };
  requestAnimationFrame(() => requestAnimationFrame(run));
  setTimeout(run, unpaintedMs);
}
