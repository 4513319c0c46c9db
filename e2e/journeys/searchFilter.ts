/*
 * Sets an age range on two wheels and a home prefecture, then checks both what the list shows and
 * what the client asked of the service. The confirmed filter must outlast a glance at another app
 * and a reload, while a reset that was never confirmed must leave no trace. The same label that
 * shows the filter in use is also the way back to its conditions. At the end no call for profiles
 * may be one that the service marks as unknown.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';
import { swipe } from '../steps/swipe.ts';

/** Choices in wheels side by side stand in one line, halfway up. */
const seesInTheMiddle = ({ page }: Member, ...choices: string[]) =>
  page.waitForFunction((wanted) => {
    const middleOf = (element: Element) => {
      const { top, height } = element.getBoundingClientRect();
      return top + height / 2;
    };
    // A choice counts when its middle lies less than one pixel from the middle of its own
    // radiogroup, so a wheel that is still rolling doesn't fit yet. The texts are joined in
    // document order, '18' and '80' to '18,80', and the wait goes on until they match.
    const seen = [...document.querySelectorAll('[role=radio][aria-checked=true]')].filter(
      (choice) => Math.abs(middleOf(choice) - middleOf(choice.closest('[role=radiogroup]')!)) < 1,
    );
    return seen.map(({ textContent }) => textContent).join() === wanted;
  }, choices.join());

journey('a man finds whom he searches for, also the next day', {}, async (member, { service }) => {
  const searches = () => service.calls('/opp/profiles');
  await signIn(member, 'japaneseMan');
  await member.sees(/31歳 兵庫県/, /52歳 神奈川県/);

  await member.tap('条件を指定して探す');
  await member.tap(/^年齢:/);
  await seesInTheMiddle(member, '18', '80');
  await member.tap('28');
  await seesInTheMiddle(member, '28', '80');
  // A wheel that is turned by two rows chooses where it rests.
  await swipe(member, { x: 100, y: 700 }, { x: 100, y: 600 });
  await seesInTheMiddle(member, '30', '80');
  await member.page.getByRole('radio', { name: '30' }).press('ArrowDown');
  await seesInTheMiddle(member, '31', '80');
  await member.tap('完了');
  await member.tap(/^居住地:/);
  await member.tap('兵庫県');
  await member.tap('完了');
  await member.sees('31 - 80');
  // The neighbouring tabs load after the first one, and ask without filters.
  const before = (await searches()).length;
  await member.tap('この条件で検索');
  await member.seesNoMore(/52歳 神奈川県/);
  await member.sees(/31歳 兵庫県/);
  await member.sees('31~80歳, 居住地: 兵庫県');
  // The calls counted before the tap are cut off; each later one must carry both the ages and the
  // place.
  for (const { query } of (await searches()).slice(before)) {
    assert.equal(query.age_range, '31..80');
    assert.equal(query.user_profile_prof_address_id_in, '28');
  }

  // What he only tries out changes nothing.
  await member.tap('31~80歳, 居住地: 兵庫県');
  await member.tap('リセット');
  await leaveAndComeBack(member);
  await member.reload();
  await member.sees('31~80歳, 居住地: 兵庫県', /31歳 兵庫県/);
  await member.seesNoMore(/52歳 神奈川県/);

  await member.tap('31~80歳, 居住地: 兵庫県');
  await member.tap(/^最終ログイン:/);
  await member.sees('いつログインしたか\n確認できます');
  await member.tap('詳細を見る');
  await member.seesNoMore('リセット');
  assert.equal(
    (await service.calls('/opp/profiles')).some(({ unknown }) => unknown),
    false,
  );
});
