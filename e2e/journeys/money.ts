/*
 * Buys points on one screen, spends them on a boost at another, and checks that the boost was
 * posted once. The boost costs 100 points, so the purchase has to come first.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a man buys points on My Page, and a boost in the search header',
  { situation: 'no points' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.tap('マイページ');
    await member.tap('ポイント購入');
    await member.page.frameLocator('iframe').getByText('購入する（無料で試す）').click();
    await member.tap('閉じる');
    await member.sees('100');

    await member.tap('ホーム');
    await member.tap('ブースト');
    await member.tap('スーパーブースト, 100pt');
    await member.tap('はじめる');
    await member.sees('ブースト中です');
    await member.tap('OK');
    // Nothing is left, and he hears of it where he goes on.
    await member.sees('ポイントが残りわずかです');
    await member.tap('閉じる');

    await member.tap('マイページ');
    // The countdown is running: anything from 119:50 to 120:09 fits, so a few seconds on the way
    // do no harm.
    await member.sees('フルパワーでブースト中', /^1(19:5|20:0)\d$/);
    assert.equal((await service.calls('/users/boosts')).filter(({ method }) => method === 'POST').length, 1);
  },
);
