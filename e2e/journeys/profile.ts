import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

/** By a mouse, which pulls pages as a finger does. */
async function swipes(member: Member): Promise<void> {
  const { mouse } = member.page;
  await mouse.move(330, 250);
  await mouse.down();
  await mouse.move(200, 250, { steps: 4 });
  await mouse.move(60, 250, { steps: 4 });
  await mouse.up();
}

const nameOf = (member: Member) =>
  member.find('#ProfileDetailWrapper').getByRole('heading').first().innerText();

journey('a man looks at one woman after the other', { situation: 'gold' }, async (member, { service }) => {
  await signIn(member, 'japaneseMan');
  await member.tap('#SearchResultWomanUserProfile');
  await member.sees('基本プロフィール');
  const first = await nameOf(member);
  await swipes(member);
  await member.page.waitForFunction(
    (name) =>
      document.querySelector('[data-testid=ProfileDetailWrapper] [role=heading]')?.textContent !== name,
    first,
  );
  await member.sees('基本プロフィール');
  assert.equal(
    (await service.calls('/profile')).filter(({ path }) => /users\/\d+\/profile/.test(path)).length,
    2,
  );

  // The list is where it was.
  await member.tap('戻る');
  await member.sees('#SearchResultWomanUserProfile');
});
