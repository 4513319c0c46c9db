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
    await service.change({ faults: [{ path: '/v1/users/age_certification', method: 'POST', status: 503 }] });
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

journey(
  'a man proves who he is by a document, and a woman by a photo taken now',
  { situation: 'identity unproved' },
  async (man, { another, service }) => {
    await signIn(man, 'japaneseMan');
    await openBy(man, 'quorel://open-self-certification');
    await man.tap('本人確認をはじめる');
    await man.type('お名前', '山田 大地');
    await man.type('住所', '東京都渋谷区1-2-3');
    await man.tap(/^書類の種類/);
    await man.tap('運転免許証');
    await photographs(man, '表面');
    await photographs(man, '裏面');
    await man.tap('内容を確認する');
    await man.tap('OK');
    await photographs(man, '書類を持った自撮り');
    await man.tap('内容を確認する');
    await man.tap('送信する');
    await man.tap('OK');
    const sent = (await service.calls('/self_certification')).filter(({ method }) => method === 'POST');
    assert.equal(sent.length, 1);
    await openBy(man, 'quorel://open-self-certification');
    await man.sees(/本人確認(の審査中です|が完了しています)/);

    const woman = await another();
    await signIn(woman, 'japaneseWoman');
    await openBy(woman, 'quorel://open-self-certification');
    await woman.tap('本人確認をはじめる');
    await photographs(woman, '撮影する');
    await woman.sees('送信しました');
    await woman.tap('OK');
    await woman.sees(/本人確認(の審査中です|が完了しています)/);
  },
);
