import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

journey('sees at a glance whether there is news', {}, async (member, { service }) => {
  await signIn(member);
  await member.seesNoMore('N');
  await service.change({ situation: 'unread notice', keep: true });
  await member.reload();
  await member.sees('N');
});

/** The room where the service tells this member the news: its name has a plus. Another screen's part may enter it first. */
const ownRoom = /change_current_room.*\+/;
/** Entered when all is there that goes on behind the screens. */
const lastRoom = /change_current_room.*start_call_/;

/** The client has entered the room. */
const listening = ({ page }: Member, room = ownRoom) =>
  new Promise<void>((resolve) => {
    page.on('websocket', (line) =>
      // Each room has a line of its own.
      line.on('framesent', ({ payload }) => room.test(String(payload)) && resolve()),
    );
  });

journey(
  'a line that was cut comes back, and what it missed is asked for',
  {},
  async (member, { service }) => {
    await Promise.all([listening(member), signIn(member)]);
    for (let cut = 0; cut < 2; cut += 1) {
      await Promise.all([
        listening(member),
        member.page.waitForRequest(/unread_message_count/),
        service.change({ cutSockets: true }),
      ]);
    }
  },
);

journey(
  'reads what is important before anything else, and then all the rest',
  { situation: ['many notices', 'urgent notice'] },
  async (member, { service }) => {
    await Promise.all([listening(member, lastRoom), signIn(member)]);
    await leaveAndComeBack(member);
    await member.sees('重要なお知らせがあります');
    // Whoever looks away for a moment still finds it.
    await leaveAndComeBack(member);
    await member.tap('金銭を求めるメッセージにご注意ください');
    await member.sees(/運営がメッセージで/);
    assert.equal((await service.calls('mark_skip')).length, 1);

    await member.page.goBack();
    await member.tap('マイページ');
    await member.tap('お知らせ');
    await member.tap(/^お知らせ44: .*, 未読/);
    await member.sees(/^週末にログインすると/);
    await member.page.goBack();
    await member.tap('すべて既読');
    await member.seesNoMore(/, 未読/);
  },
);
