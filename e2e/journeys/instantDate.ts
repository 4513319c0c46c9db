import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a woman skips an offer to meet right now, and answers the next one by a template',
  { situation: 'prompt neighbours' },
  async (member, { service }) => {
    await signIn(member, 'japaneseWoman');
    await member.tap('今すぐデート募集を受け付ける');
    await member.sees('この募集の締め切りまで');
    await member.tap('スキップ');
    await member.sees('募集をスキップしますか？');
    await member.tap('スキップ');
    await member.seesNoMore('募集をスキップしますか？');
    await member.tap('メッセージを送る');
    await member.type('#InstantDateMessage', 'ちょうどお腹が空いていました！');
    await member.tap('送信');
    await member.sees('今すぐデート募集へお誘いを送信しました！');
    await member.sees('メッセージを入力', 'ちょうどお腹が空いていました！');
    assert.equal((await service.calls('/skip')).length, 1);
  },
);
