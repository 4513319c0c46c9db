import type { Announce } from './contract';

/** Invisible, but there for whoever listens. */
const hidden = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';

let speaker: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function write(text: string, then?: () => void, after = 0) {
  if (speaker) speaker.textContent = text;
  clearTimeout(timer);
  if (then) timer = setTimeout(then, after);
}

export const announce: Announce = (text) => {
  if (!speaker) {
    speaker = document.createElement('div');
    speaker.setAttribute('role', 'status');
    speaker.style.cssText = hidden;
    document.body.append(speaker);
  }
  // The same text once more is news only after a silence, and what has been said is no part of the page.
  write('', () => write(text, () => write(''), 3000), 100);
};
