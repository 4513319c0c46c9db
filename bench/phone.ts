import type { Browser, Page } from 'playwright-core';

/** A phone at a service in this situation. Whoever measures closes its context: an open page takes time from the next. */
export async function openPhone(browser: Browser, address: string, situation?: object): Promise<Page> {
  if (situation) {
    await fetch(new URL('/__local/situation', address), { method: 'POST', body: JSON.stringify(situation) });
  }
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    locale: 'ja-JP',
    hasTouch: true,
  });
  return context.newPage();
}
