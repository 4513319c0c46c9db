import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { photographs } from '../steps/photographs.ts';
import { signIn } from '../steps/signIn.ts';

const openBy = (member: Member, link: string) => member.open(`/?link=${encodeURIComponent(link)}`);

journey(
  'a woman proves her age, though the first answer is lost',
  { situation: ['without age check', 'age required'] },
  async (member, { service }) => {
    await signIn(member);
    await member.tap('年齢確認へ進む');
    await member.tap('書類を撮影する');
    await photographs(member, '運転免許証');
    await member.sees('写真の確認');
    await service.change({ faults: [{ path: '/v1/users/age_certification', status: 503 }] });
    await member.tap('この写真を送信する');
    await member.tap('OK');
    await member.tap('この写真を送信する');
    await member.tap('OK');
    await member.sees('マイページ');
    const sent = (await service.calls('/age_certification')).filter(({ method }) => method === 'POST');
    assert.equal(sent.length, 2);

    await openBy(member, 'quorel://input-age-certification');
    await member.sees(/年齢確認(の審査中です|が完了しています)/);
  },
);
