import type { Page } from 'playwright-core';

import { readyLogins } from '../local-service/ready-members.ts';

/** As quickly as it goes: nothing here looks at the screens on the way. */
export async function signIn(page: Page): Promise<void> {
  const { phone, password } = readyLogins.japaneseMan;
  await page.goto('/');
  await page.getByText('アカウントをお持ちの方はこちら').click();
  await page.getByTestId('EmailOrPhoneInput').fill(phone);
  await page.getByTestId('PasswordInput').fill(password);
  await page.getByTestId('SubmitButton').click();
}
