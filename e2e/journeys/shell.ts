/*
 * Checks what holds around the screens: what the browser stores for a login, where links lead, and
 * how windows keep in step. Two helpers reach past the screens into IndexedDB, so that a journey
 * can plant a passcode without the settings and later read whatever is left. Links go in through
 * the query of the start address, as if the client had been opened by them.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { enter, leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

/** Every entry that the browser keeps for the client. */
const kept = (member: Member) =>
  member.page.evaluate(async () => {
    // Turns one request into a promise. It is declared in here because the function runs in the
    // page, where nothing of this module can be reached.
    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const texts: string[] = [];
    for (const { name } of await indexedDB.databases()) {
      const database = await answer(indexedDB.open(name!));
      texts.push(...(await answer(database.transaction('entries').objectStore('entries').getAll())));
      // A connection left open would hold up the client if it wanted to delete or upgrade the
      // database.
      database.close();
    }
    return texts;
  });

const choosePasscode = (member: Member) =>
  member.page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // Opening without a version takes the database as it is, so the client must have made it
        // and its store before; that is why this follows signIn.
        const opening = indexedDB.open('quorel-secrets');
        opening.onsuccess = () => {
          const writing = opening.result.transaction('entries', 'readwrite');
          writing.objectStore('entries').put('1234', 'passcode');
          // Only now is the write committed, so a page loaded next will find it; the success of
          // put alone comes earlier.
          writing.oncomplete = () => {
            opening.result.close();
            resolve();
          };
        };
      }),
  );

const openBy = (member: Member, link: string) => member.open(`/?link=${encodeURIComponent(link)}`);

journey('a refused login leaves nothing to the next member', {}, async (member, { service }) => {
  await signIn(member);
  await choosePasscode(member);
  await service.change({ situation: 'signed out' });
  await member.reload();
  await member.sees('アカウントをお持ちの方はこちら');
  await signIn(member, 'japaneseMan');
  await member.tap('マイページ');
  await member.sees('大地');
  const entries = await kept(member);
  // On the array, includes looks for an entry that is exactly 1234. The address may be part of a
  // longer entry, so the next check searches the joined text.
  assert.equal(entries.includes('1234'), false, 'Her passcode is still there.');
  assert.equal(entries.join().includes('misaki@example.com'), false, 'Her address is still there.');

  await openBy(member, 'quorel://open-newest-list');
  await member.page.getByRole('tab', { name: 'ログイン順', selected: true }).waitFor();
});

journey('links wait behind the passcode, and open once', {}, async (member, { service }) => {
  await signIn(member);
  await choosePasscode(member);
  await openBy(member, 'quorel://setting-change-email');
  await enter(member, '1111');
  await member.sees('パスコードが違います');
  await enter(member, '1234');
  await member.sees('お知らせを受け取るメールアドレス');
  // Locks the client once more: had the link been kept, unlocking would lead to the mail setting
  // again instead of home.
  await leaveAndComeBack(member);
  await enter(member, '1234');
  await member.sees('おすすめ');

  // A page of the service may be read over the lock, but nobody's own.
  const page = `${service.origin}/webpages/point_history`;
  // The page is encoded twice, here as part of the link and in openBy as part of the query.
  await openBy(member, `quorel://open-webview/${encodeURIComponent(page)}`);
  await member.page.frameLocator('iframe').getByText('ログインしていない状態で開かれました。').waitFor();
});

journey('windows of one browser follow the same login', {}, async (member, { service }) => {
  await member.open('/');
  const other = await member.page.context().newPage();
  // This window is opened before the login and not touched again, so the change has to reach it by
  // itself.
  await other.goto(service.origin);
  await other.getByText('アカウントをお持ちの方はこちら').waitFor();
  await signIn(member);
  await other.getByText('おすすめ').last().waitFor();
  await other.close();
});

journey('hostile links do no harm', { ignores: [/sandbox/] }, async (member, { service }) => {
  await signIn(member);
  for (const address of ['javascript:document.title="harm"', 'data:text/html,harm', '/']) {
    await openBy(member, `quorel://open-webview/${encodeURIComponent(address)}`);
    await member.sees('おすすめ');
    assert.equal(await member.page.locator('iframe').count(), 0);
  }
  // The service's origin stands in the query, so merely finding it somewhere in the address must
  // not be enough to show the page inside the client.
  const stranger = `http://stranger.example/?${service.origin}`;
  const context = member.page.context();
  await context.route('http://stranger.example/**', (route) => route.fulfill({ body: 'Log in here' }));
  const [beside] = await Promise.all([
    context.waitForEvent('page'),
    openBy(member, `quorel://open-webview/${encodeURIComponent(stranger)}`),
  ]);
  await beside.waitForURL(stranger);
  await beside.close();
  await member.sees('おすすめ');
  assert.equal(await member.page.locator('iframe').count(), 0);

  const purchase = `${service.origin}/webpages/buy_points?auth_token=stranger`;
  // The pattern allows no question mark before buy_points. Otherwise the start address, which
  // carries the whole link in its query, would match first.
  const [shown] = await Promise.all([
    member.page.waitForRequest(/^[^?]*buy_points/),
    openBy(member, `quorel://open-webview-pay/${encodeURIComponent(purchase)}`),
  ]);
  assert.match(shown.url(), /auth_token=/);
  assert.doesNotMatch(shown.url(), /stranger/);

  const trap = `${service.origin}/webpages/trap`;
  // The button tries to move the whole window to /taken, and reads Refused only if the browser
  // throws at that.
  await member.page.route(`${trap}*`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick="try { top.location = '/taken' } catch { this.textContent = 'Refused' }">Take it</button>`,
    }),
  );
  await openBy(member, `quorel://open-webview/${encodeURIComponent(trap)}`);
  const inside = member.page.frameLocator('iframe');
  await inside.getByText('Take it').click();
  await inside.getByText('Refused').waitFor();
});
