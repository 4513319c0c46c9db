/*
 * Walks new members through the registration, on good lines and on broken ones, and turns one of
 * them away. `begins` reaches the first of three pages and `tellsWhoSheIs` fills it in and presses
 * on, so they belong in this order. The last journey wraps single steps in `without`, which breaks
 * the requests, waits for the offline message and mends the line, so that the next tap can try
 * again.
 */
import assert from 'node:assert/strict';

import type { Route } from 'playwright-core';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { codeFor, registerInIndonesia } from '../steps/register.ts';

const create = '/v4/users/create';
const smallPhone = { width: 360, height: 640 };

async function begins(member: Member): Promise<void> {
  await member.tap('女性');
  await member.tap('OK');
  await member.sees('1/3');
}

/** Without having to scroll, however small the phone. */
async function seesWhole(member: Member, text: string): Promise<void> {
  await member.sees(text);
  await member.page.waitForFunction(
    (element) => {
      // `elementFromPoint` gives what is painted at a spot, and null outside the window.
      // `contains(null)` is false, so a text that is cut off or covered keeps the wait going. With
      // left 16 and bottom 300, the spot is (20, 296).
      const { left, bottom } = element!.getBoundingClientRect();
      return element!.contains(document.elementFromPoint(left + 4, bottom - 4));
    },
    await member.find(text).last().elementHandle(),
  );
}

async function tellsWhoSheIs(member: Member, birthday = '19950412'): Promise<void> {
  // The fields pass the keyboard on by themselves.
  await member.tap('生まれた年');
  // Typed to whatever has the focus: of 19950412, the year takes 1995, and 04 and 12 go to the
  // fields after it.
  await member.page.keyboard.type(birthday);
  await member.tap('居住地を選択');
  await member.tap('宮城県');
  // 北海道 stands in the same list but isn't chosen, so its absence shows that the list has closed.
  await member.seesNoMore('北海道');
  await member.type('ニックネーム(12文字以内)', '葵');
  // One character is below the minimum of two.
  await seesWhole(member, '名前は2文字以上で入力してください');
  await member.type('ニックネーム(12文字以内)', 'あおい');
  await member.tap('次へ');
}

journey('a woman in Japan registers', {}, async (member, { service }) => {
  await begins(member);
  await tellsWhoSheIs(member);
  await member.type('電話番号（ハイフンなし）', '09012345670');
  await member.type('パスワード(半角英数字8文字以上)', 'password1');
  await member.tap('次へ');

  // A number counts once it is sent, and a late answer closes no other screen.
  await member.tap('電話番号を入力し直す');
  await member.type('電話番号を入力（ハイフンなし）', '0901');
  // The incomplete number is dropped here, and the next dialog must still name 09012345670.
  await member.tap('戻る');
  await member.tap('認証コードを電話で受け取る');
  await member.sees(/09012345670/);
  await member.tap('キャンセル');
  // With 12 seconds of delay she can leave the screen and open it anew while the first answer is
  // still due.
  await service.change({ faults: [{ path: '/v1/users/resend_sms', delay: 12_000 }] });
  await member.tap('電話番号を入力し直す');
  await member.tap('認証する');
  await member.tap('戻る');
  await member.seesNoMore('#DarkIndicator');
  await member.tap('電話番号を入力し直す');
  await member.type('電話番号を入力（ハイフンなし）', '09012345678');
  await member.tap('認証する');
  await member.seesNoMore('電話番号を再設定');
  await member.tap('認証コードが届かない');
  await member.tap('再送信する');
  await member.seesNoMore('認証コードを再送信しますか？', '#DarkIndicator');

  await member.type('認証コード(6桁の数字)', '000000');
  await member.tap('以下に同意して登録する');
  await member.tap('OK');
  // The code is looked up under the number that was sent last, no longer under the one she
  // registered with.
  await member.type('認証コード(6桁の数字)', await codeFor(service, '09012345678'));
  await member.tap('以下に同意して登録する');
  await member.sees('お友達から招待されましたか？');
  assert.equal((await service.calls(create)).length, 3);

  await member.reload();
  await member.sees('ホーム');
});

journey(
  'a man in Indonesia registers with his e-mail address',
  { language: 'id' },
  async (member, { service }) => {
    await registerInIndonesia(member, service);
    await member.seesNoMore('Memulai quorel');
  },
);

journey(
  'who still goes to school is turned away for good',
  { viewport: smallPhone },
  async (member, { service }) => {
    await begins(member);
    // On any day of the year this makes her 19: in 2030 it gives 20110101. So it isn't her age
    // that turns her away but her はい to the question that follows.
    await tellsWhoSheIs(member, `${new Date().getFullYear() - 19}0101`);
    await member.tap('はい');
    await member.sees(/18歳未満および高校生の方は/);
    await member.tap('トップへ');
    await member.reload();
    await member.tap('女性');
    await member.sees(/18歳未満および高校生の方は/);
    // Only the call that opened the registration: nothing about her went out.
    assert.equal((await service.calls(create)).length, 1);
  },
);

journey('a registration survives a bad connection and a restart', {}, async (member, { service }) => {
  const offline = '通信環境をご確認のうえ、もう一度お試しください。';
  /** The network breaks while the member does this. */
  const without = async (work: () => Promise<void>, breaks = (call: Route) => call.abort()) => {
    // By default a request is aborted before it goes out. The message has to be there before the
    // route is lifted, or a late request could still get through.
    await member.page.route('**/api/**', breaks);
    await work();
    await member.sees(offline);
    await member.page.unroute('**/api/**');
  };

  await without(async () => {
    await member.tap('女性');
    await member.tap('OK');
  });
  await member.tap('もう一度試す');
  await member.sees('1/3');

  await without(() => member.tap('居住地を選択'));
  await member.tap('もう一度試す');
  await member.sees('宮城県');
  await member.tap('キャンセル');
  await without(() => tellsWhoSheIs(member));
  await member.tap('次へ');
  await member.sees('2/3');

  await member.type('電話番号（ハイフンなし）', '09012345671');
  await member.reload();
  await member.tap('女性');
  await member.sees('2/3');
  assert.equal(await member.find('電話番号（ハイフンなし）').inputValue(), '09012345671');
  await member.type('パスワード(半角英数字8文字以上)', 'password1');

  // The account is there, but its owner never hears of it: the next try begins anew, with all entries.
  await without(
    () => member.tap('次へ'),
    async (call) => {
      // `fetch` carries the request to the service and takes the answer, and `abort` keeps that
      // answer from the page.
      await call.fetch();
      await call.abort();
    },
  );
  await member.tap('次へ');
  await member.tap('OK');
  await member.sees('1/3', '宮城県', /最初から/);
  // The first page is still filled in, and so is the second: two taps lead on to the code without
  // any typing.
  await member.tap('次へ');
  await member.sees('2/3');
  await member.tap('次へ');
  await member.sees('認証コード(6桁の数字)');
  await member.type('認証コード(6桁の数字)', await codeFor(service, '09012345671'));

  // The code is typed once and has to outlast two failures: this button is tapped three times with
  // the same entry.
  await without(() => member.tap('以下に同意して登録する'));
  // She has her login, but not yet her profile.
  await without(
    () => member.tap('以下に同意して登録する'),
    (call) => (call.request().url().includes('/me/profile') ? call.abort() : call.continue()),
  );
  await member.tap('以下に同意して登録する');
  await member.sees('お友達から招待されましたか？');
});
