import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey('sees at a glance whether there is news', {}, async (member, { service }) => {
  await signIn(member);
  await member.seesNoMore('N');
  await service.change({ situation: 'unread notice', keep: true });
  await member.reload();
  await member.sees('N');
});
