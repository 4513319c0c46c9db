import type { Member } from '../harness/member.ts';

/** The network is gone while the member does this; they read so, and go on. */
export async function offline(member: Member, work: () => Promise<void>): Promise<void> {
  await member.page.route('**/api/**', (call) => call.abort());
  await work();
  await member.sees('通信環境をご確認のうえ、もう一度お試しください。');
  await member.tap('OK');
  await member.page.unroute('**/api/**');
}
