/*
 * Replaces the content of a wide page with an iframe that loads the same address in a box the size
 * of a phone.
 */
import type { ShowInPhoneFrame } from './contract';

/**
 * Shared by the decision and the style, so that both change over at the same width.
 */
const widestPhone = 600;

/** In a window that becomes narrow, the client fills it, as on a phone. */
const style = `
  html, body { height: 100%; margin: 0; }
  body {
    display: grid; place-items: center; overflow: hidden;
    background: radial-gradient(80% 70% at 50% 38%, #FFFFFF, #F6F1FD 55%, #EDE7F5);
  }
  iframe {
    box-sizing: border-box; width: 412px; height: min(866px, 100vh - 40px);
    border: 11px solid #1B1524; border-radius: 44px; background: #FFFFFF;
    box-shadow: 0 0 0 1px #4A4158, 0 36px 80px -16px rgba(58, 28, 104, 0.34), 0 8px 24px rgba(36, 28, 48, 0.14);
  }
  @media (max-width: ${widestPhone}px) {
    iframe { width: 100%; height: 100%; border: 0; border-radius: 0; box-shadow: none; }
  }
`;

export const showInPhoneFrame: ShowInPhoneFrame = () => {
  // A page that is itself in a frame goes on to start the client, whatever its width. A window of
  // exactly 600 still counts as a phone.
  if (window.self !== window.top || window.innerWidth <= widestPhone) return false;
  const look = document.createElement('style');
  look.textContent = style;
  const phone = document.createElement('iframe');
  phone.src = window.location.href;
  phone.title = document.title;
  phone.allow = 'autoplay; camera; clipboard-read; clipboard-write; microphone; web-share';
  // Until the frame has the focus, key presses go to the outer page.
  phone.addEventListener('load', () => phone.contentWindow?.focus());
  document.head.append(look);
  document.body.replaceChildren(phone);
  return true;
};
