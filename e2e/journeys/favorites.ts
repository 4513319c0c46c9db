/*
 * Three journeys that start from her own page: a folder for favorites, the list of visitors with
 * its footprint switch, and a menu that lies over a list of hearts. The first two compare the
 * screen with what the service was told. The third works with positions on the screen, because it
 * has to bring a heart exactly under the menu's cancel button before tapping there twice.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { until } from '../harness/until.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a woman keeps a man in a folder of his own, and moves him to another',
  { situation: 'favorites' },
  async (member, { service }) => {
    await signIn(member);
    await member.open(`/?link=${encodeURIComponent('quorel://userprofile/102')}`);
    await member.sees('基本プロフィール');
    await member.tap('メニュー');
    await member.tap('お気に入りに追加する');
    await member.tap('新しいフォルダを作る');
    await member.type('新しいフォルダの名前', '山登り');
    await member.tap('作成する');
    await member.sees(/追加しました/);

    await member.tap('戻る');
    await member.tap('マイページ');
    await member.tap('お気に入り');
    await member.tap('山登り');
    await member.page.getByRole('button', { name: /^大地 \d+歳/ }).click({ button: 'right' });
    await member.tap('フォルダを移動する');
    await member.tap('会いたい人');
    // Both texts belong to the folder he has just left: the notice of the move, and the empty list
    // that remains.
    await member.sees('移動しました', 'お気に入りはまだいません');
    await member.tap('会いたい人');
    await member.sees(/^大地 \d+歳/);

    // Whoever lay in a folder that is deleted stays a favorite.
    await member.tap('メニュー');
    await member.tap('フォルダを削除する');
    await member.tap('削除する');
    await member.seesNoMore('会いたい人');
    await member.tap('お気に入り');
    await member.sees(/^大地 \d+歳/);
    // One move by hand, one call. Deleting the folder mustn't show up here as a second one.
    assert.equal((await service.calls('/favorites/update_folder')).length, 1);
  },
);

journey(
  'a woman sees who visited her, and stops leaving footprints herself',
  { situation: 'visitors' },
  async (member, { service }) => {
    // The words beside it are there before the service has said how it stands.
    const leavesFootprints = member.page.getByRole('switch', { name: '足あとを残す' });
    await signIn(member);
    await member.tap('マイページ');
    await member.tap(/^足あと/);
    await member.sees(/^\d+\/\d+\(.\)$/);
    await member.tap('戻る');
    await member.tap(/^設定/);
    await member.tap('足あと設定');
    await leavesFootprints.tap();
    // Without this wait the reload could cut the request off, and the old setting would come back.
    await until(
      'the service knows her choice',
      async () => (await service.calls('/update_visitor_log')).length > 0,
    );
    await member.reload();
    await member.tap('マイページ');
    await member.tap(/^設定/);
    await member.tap('足あと設定');
    // The page was loaded anew, so the switch no longer shows merely what the tap left in memory.
    await leavesFootprints.waitFor();
    assert.equal(await leavesFootprints.isChecked(), false);
  },
);

journey(
  'whoever cancels a menu twice likes nobody below it',
  { situation: 'favorites' },
  async (member, { service }) => {
    const { page } = member;
    // Gives the middle of each button with that name, in pixels from the top of the viewport: one
    // from 380 to 420 gives 400. It doesn't wait, so the list is empty if no such button is there
    // yet.
    const heightsOf = (name: string) =>
      page.getByRole('button', { name, exact: true }).evaluateAll((buttons) =>
        buttons.map((button) => {
          const { top, bottom } = button.getBoundingClientRect();
          return (top + bottom) / 2;
        }),
      );
    await signIn(member);
    await member.tap('マイページ');
    await member.tap('お気に入り');
    await member.sees('いいね！');
    await member.tap('メニュー');
    await member.seesNoMore('#PressGuard');
    const [height = 0] = await heightsOf('キャンセル');
    await member.tap('キャンセル');
    await member.seesNoMore('キャンセル');

    const hearts = await heightsOf('いいね！');
    // Picks a heart that lies lower than the cancel button, since scrolling down can only bring
    // the list up. With the button at 700 and the heart at 820, the wheel turns by 820 - 700 =
    // 120.
    const [x, below] = [page.viewportSize()!.width / 2, hearts.find((heart) => heart > height)!];
    await page.mouse.move(x, height);
    await page.mouse.wheel(0, below - height);
    // The wheel call returns before the page has finished scrolling, so the heart's place is asked
    // for until it is less than 5 pixels off.
    await until('a heart lies where the menu is cancelled', async () =>
      (await heightsOf('いいね！')).some((heart) => Math.abs(heart - height) < 5),
    );
    await member.tap('メニュー');
    // Taps through the touchscreen go to bare coordinates and, unlike those on a locator, don't
    // wait until the target can take them. The guard has to be gone first.
    await member.seesNoMore('#PressGuard');
    // Both taps hit the same point with no wait between them, so the second may come while the
    // menu is closing. If it fell through, it would land on the heart, and a call to create a
    // relation would be recorded.
    await page.touchscreen.tap(x, height);
    await page.touchscreen.tap(x, height);
    await member.seesNoMore('キャンセル');
    await member.tap('戻る');
    await member.sees('マイページ');
    assert.deepEqual(await service.calls('/relations/create'), []);
  },
);
