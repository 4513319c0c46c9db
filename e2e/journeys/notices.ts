import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

journey('sees at a glance whether there is news', {}, async (member, { service }) => {
  await signIn(member);
  await member.seesNoMore('N');
  await service.change({ situation: 'unread notice', keep: true });
  await member.reload();
  await member.sees('N');
});

/** The client is in the room where the service tells this member the news. */
async function listening({ page }: Member): Promise<void> {
  const line = await page.waitForEvent('websocket');
  await line.waitForEvent('framesent', ({ payload }) => String(payload).includes('change_current_room'));
}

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
