import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a woman is paid out once, although the answer to her request is lost',
  {},
  async (member, { service }) => {
    await signIn(member, 'japaneseWoman');
    await member.tap('マイページ');
    await member.tap('キャッシュ交換');
    await member.sees(/12500/, '口座が登録されていません');

    await member.tap('登録');
    await member.type('名前・よみがな・コードで検索', 'みか');
    await member.tap('三日月信用金庫');
    await member.tap(/^新宿支店/);
    await member.tap('普通預金');
    await member.type('口座番号', '００１２３４５');
    await member.type('セイ', 'サトウ');
    await member.type('メイ', 'ミサキ');
    // The banks lie before all the rest, and so does the exchange: she finds what she typed from there, too.
    await member.tap(/^銀行, /);
    await member.tap('戻る');
    await member.tap('登録');
    // Another branch: what she typed is still there.
    await member.tap(/^支店, /);
    await member.tap(/^渋谷支店/);
    await member.tap('保存する');
    await member.sees('渋谷支店', '普通 0012345', 'サトウ ミサキ');

    await member.tap('振込を申請する');
    await member.type('#CashAmountInput', '5000');
    await member.sees('¥4670');
    await member.tap('確認へ進む');
    await member.sees('サトウ');
    await service.change({
      keep: true,
      faults: [{ path: '/v1/users/transfer_requests', method: 'POST', reply: 'half', afterwards: true }],
    });
    await member.tap('申請する');
    await member.sees(/^申請が届いたか確認できませんでした。/, '7500', '5000');
    const asked = async () =>
      (await service.calls('/users/transfer_requests')).filter(({ method }) => method === 'POST').length;
    assert.equal(await asked(), 1);

    // She wants the same again, and nothing leads back to what is done.
    await member.tap('もう一度申請する');
    await member.sees('申請を受け付けました');
    await member.tap('OK');
    await member.sees('2500', /10000/);
    assert.equal(await asked(), 2);
    await member.tap('戻る');
    await member.sees('キャッシュ交換');
    await member.seesNoMore(/申請/);
  },
);
