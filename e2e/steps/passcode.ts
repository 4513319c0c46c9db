import type { Member } from '../harness/member.ts';

/** On the pad, digit by digit. */
export async function enter(member: Member, passcode: string): Promise<void> {
  for (const digit of passcode) await member.tap(digit);
}

/** As a member who looks at another app for a moment. */
export async function leaveAndComeBack(member: Member): Promise<void> {
  for (const state of ['hidden', 'visible']) {
    await member.page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}
