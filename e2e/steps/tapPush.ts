import type { Member } from '../harness/member.ts';

/** A push that comes while the client runs, and is tapped. */
export const tapPush = ({ page }: Member, link: string): Promise<void> =>
  page.evaluate((push_link) => {
    const detail = { body: '', data: { push_link }, tapped: true };
    window.dispatchEvent(new CustomEvent('quorel:push', { detail }));
  }, link);
