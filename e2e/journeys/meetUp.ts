/*
 * Drives the meet-up board from both sides. In the first journey two members share one service:
 * she publishes a post, he narrows the board down to its region and finds it, then she edits and
 * deletes it, so the later steps depend on the post made at the start. The second journey starts
 * with a post in place and lets single requests fail, before the sign-in and around the delete, to
 * see what the screens show then.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { photographs } from '../steps/photographs.ts';
import { signIn, signInInIndonesia } from '../steps/signIn.ts';

const board = '#BulletinBoardBottomMenuButton';
const body = '夕焼けを見ながら、海辺を散歩しませんか？';

journey(
  'a woman calls for a date, a man finds it, and she edits and deletes it',
  { situation: 'fresh' },
  async (misaki, { service, another }) => {
    await signIn(misaki, 'japaneseWoman');
    await misaki.tap(board);
    await misaki.tap('日付でデート');
    // The pattern leaves open what follows the word, so the journey doesn't hang on the day it
    // runs.
    await misaki.tap(/^明日 /);
    await misaki.tap('夕方');
    await misaki.tap(/^エリア/);
    await misaki.tap('神奈川県');
    await misaki.tap('完了');
    await misaki.type('希望の場所', '江の島');
    await misaki.tap('散歩');
    await misaki.tap('男性: 1人');
    await misaki.tap('2人');
    await misaki.tap(/^デート予算/);
    await misaki.tap('3,000〜5,000円');
    await misaki.type('メッセージ', body);
    await misaki.tap('写真を追加');
    await misaki.tap('写真を選ぶ');
    await photographs(misaki, 'アルバムから選ぶ');
    await misaki.tap('募集する');
    await misaki.sees('募集が完了しました');
    await misaki.tap('閉じる');

    // Her screen stays open at the board meanwhile, and she goes on from there further down
    // without signing in again.
    const daichi = await another();
    await signIn(daichi, 'japaneseMan');
    await daichi.tap(board);
    await daichi.sees(body);
    await daichi.tap('絞り込み');
    await daichi.tap(/^会いたいエリア/);
    await daichi.tap('神奈川県');
    await daichi.tap('完了');
    await daichi.tap('この条件で検索');
    // The post was in sight before the filter, too. With the search button gone, the next look
    // falls on the board behind it.
    await daichi.seesNoMore('この条件で検索');
    await daichi.sees(body);
    // Beside the photo, which opens by itself.
    await daichi.find('#FirstProfilePicture').tap({ position: { x: 40, y: 40 } });
    await daichi.sees('#ProfileDetailWrapper', /美咲/);

    await misaki.tap(/^あなたの募集/);
    await misaki.tap('編集する');
    await misaki.type('メッセージ', '水族館もいいですね');
    await misaki.tap('変更を保存する');
    await misaki.sees('募集が完了しました');
    await misaki.tap('閉じる');
    await misaki.sees('水族館もいいですね');

    await misaki.tap(/^あなたの募集/);
    await misaki.tap('削除する');
    // The first tap deletes nothing yet: a second one on the same words has to confirm it.
    await misaki.tap('削除する');
    await misaki.sees('募集を削除しました。');
    await misaki.tap('OK');
    await misaki.tap('日付でデート');
    await misaki.sees('募集する');
    assert.equal((await service.calls('/bulletin_boards/delete')).length, 1);
  },
);

journey(
  'a man in Indonesia begins with the board, on a bad line as on a good one',
  { situation: 'own post', language: 'id', viewport: { width: 360, height: 640 } },
  async (bagas, { service }) => {
    // One small request that fails hides no post.
    await service.change({ situation: 'own post', faults: [{ path: '/v1/instant_dates/me', status: 503 }] });
    await signInInIndonesia(bagas, 'indonesianMan');
    await bagas.sees('#FirstProfilePicture', /^Ajakanmu: /);

    await bagas.tap(/^Ajakanmu: /);
    await bagas.sees('Ke akuarium, yuk!');
    await bagas.tap('Tutup');

    // The own post stands among the others, and leads to the own profile.
    await bagas.find('#FirstProfilePicture').tap({ position: { x: 40, y: 40 } });
    await bagas.sees('Rencana kencan');
    await bagas.tap('#ProfileMeetUpDeleteButton');
    // The journey goes on with the same member and the same post, hence `keep`; the change before
    // the sign-in names its situation anew instead.
    await service.change({ keep: true, faults: [{ path: '/v1/users/bulletin_boards/delete', status: 503 }] });
    await bagas.tap('Hapus');
    await bagas.tap('OK');
    // A refused delete leaves the plan on the screen, and the next attempt starts from the same
    // button.
    await bagas.sees('Rencana kencan');
    // The answer is lost, though the post is gone: that is found out.
    await service.change({
      keep: true,
      faults: [{ path: '/v1/users/bulletin_boards/delete', reply: 'dropped', afterwards: true }],
    });
    await bagas.tap('#ProfileMeetUpDeleteButton');
    await bagas.tap('Hapus');
    await bagas.sees('Kencan terjadwal');
    await bagas.seesNoMore(/^Ajakanmu: /);
  },
);
