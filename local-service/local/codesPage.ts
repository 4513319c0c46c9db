/*
 * Renders two HTML pages for the browser: a list of the codes that the world recorded as sent, and
 * the answer to a new password. An entry for a password becomes a form that posts its code to
 * /__local/password. passwordPage then looks that code up in the same world.sentCodes, changes the
 * account and removes the entry, so both functions depend on that one list.
 */
import { escapeHtml, page } from '../pages/layout.ts';
import type { SentCode, World } from '../world/world.ts';

const ways: Record<SentCode['way'], string> = { sms: 'SMS', call: 'Phone call', email: 'E-mail' };

function resetForm({ code }: SentCode): string {
  return `<form method="post" action="/__local/password">
  <input type="hidden" name="code" value="${code}">
  <label>New password <input name="password" type="text" minlength="6" required></label>
  <button>Set it</button>
</form>`;
}

/**
 * The slice takes the clock out of an ISO time: "2026-04-01T09:30:00.000Z" gives "09:30:00".
 */
const entry = (sent: SentCode) => `<section>
  <p class="soft">${ways[sent.way]} to ${escapeHtml(sent.to)}, ${sent.at.slice(11, 19)} UTC</p>
  ${sent.purpose === 'password' ? resetForm(sent) : `<p class="code">${sent.code}</p>`}
</section>`;

/** Everything that the real service would have sent to phones and mailboxes, newest first. */
export function codesPage(world: World): string {
  // toReversed works on a copy, so the world keeps its codes in the order of sending.
  const entries = world.sentCodes.toReversed().map(entry).join('\n');
  return page(
    'en',
    'Sent codes',
    `<header><h1>Sent codes</h1><p>Nothing leaves this machine. What would go out by SMS or e-mail stands here.</p></header>
<main>${entries || '<section><p>Nothing was sent yet. Sign up in the client, then reload this page.</p></section>'}</main>
<script>setTimeout(() => { if (!document.querySelector('input:focus')) location.reload() }, 4000)</script>`,
  );
}

/** Sets a new password by a link that was sent; each link works once. */
export function passwordPage(world: World, code: string, password: string): string {
  // An unknown or used code gives -1, which leaves sent and account undefined and so ends in the
  // refusal below.
  const index = world.sentCodes.findIndex((sent) => sent.purpose === 'password' && sent.code === code);
  const sent = world.sentCodes[index];
  const account = sent && world.account(sent.memberId);
  const works = account !== undefined && password.length >= 6;
  if (works) {
    account.password = password;
    // Removing the entry is what makes a link work once. A password that is too short never gets
    // here, so its link stays usable.
    world.sentCodes.splice(index, 1);
  }
  const text = works
    ? 'Your new password is set. You can sign in with it now.'
    : 'This link was used already, or the password has fewer than 6 characters.';
  return page(
    'en',
    'New password',
    `<header><h1>New password</h1></header><main><section><p>${text}</p></section></main>`,
  );
}
