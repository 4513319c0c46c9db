/*
 * The client, already opened by the runner, shows its name.
 */
import { journey } from '../harness/journey.ts';

journey('starts', {}, async (member) => {
  await member.sees('Quorel');
});
