import type { Member } from '../harness/member.ts';

/** On the pad, digit by digit. */
export async function enter(member: Member, passcode: string): Promise<void> {
  for (const digit of passcode) await member.tap(digit);
}

/** Chooses 1234 in the settings, and stays there. */
export async function lockWithPasscode(member: Member): Promise<void> {
  await member.tap('マイページ');
  await member.tap('設定');
  await member.tap('パスコード設定');
  await member.page.getByRole('switch', { name: 'パスコード設定' }).click();
  await enter(member, '1234');
  await member.sees('確認のため再入力してください');
  await enter(member, '1234');
  await member.tap('OK');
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

/** As above, until the client has heard what the service has for who comes back, such as the day's deck. */
export async function comeBackToNews(member: Member): Promise<void> {
  const news = member.page.waitForResponse('**/foreground_validate_handler*');
  await leaveAndComeBack(member);
  await (await news).finished();
}
