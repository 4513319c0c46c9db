import assert from 'node:assert/strict';

import { journey, type Scene } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { until } from '../harness/until.ts';
import { leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

/** As from a push. */
const openRoom = (member: Member) => member.open(`/?link=${encodeURIComponent('quorel://chat/101+102')}`);

/** Both are in their chat, in which somebody has written. */
async function meet(misaki: Member, another: Scene['another'], timeZone?: string): Promise<Member> {
  await signIn(misaki);
  await openRoom(misaki);
  await misaki.type('メッセージを入力', 'はじめまして！');
  await misaki.tap('送信');
  const daichi = await another({ timeZone });
  await signIn(daichi, 'japaneseMan');
  await openRoom(daichi);
  await daichi.sees('はじめまして！');
  return daichi;
}

const dayMs = 86_400_000;
/** The day after tomorrow, as phones in Japan name it. */
const dayInTwoDays = () =>
  new Intl.DateTimeFormat('ja-JP', {
    timeZone: 'Asia/Tokyo',
    month: 'numeric',
    day: 'numeric',
    weekday: 'short',
  }).format(Date.now() + 2 * dayMs);

/** Fills a row with the time that stands so many places below the one on offer. */
async function fillsIn(member: Member, row: string, places: number): Promise<void> {
  await member.tap(row);
  await member.tap(dayInTwoDays());
  const times = member.page.getByRole('radiogroup', { name: '時間' });
  for (let place = 0; place < places; place += 1) {
    await times.getByRole('radio', { checked: true }).press('ArrowDown');
  }
  await member.tap('完了');
  await member.sees(new RegExp(`^${row}, `));
}

/** The moment that a row holds. */
async function timeIn(member: Member, row: string): Promise<Date> {
  const name = await member
    .find(new RegExp(`^${row}, `))
    .last()
    .getAttribute('aria-label');
  const time = /(\d+:\d+)$/.exec(name!)![1]!.padStart(5, '0');
  const day = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' }).format(Date.now() + 2 * dayMs);
  return new Date(`${day}T${time}:00+09:00`);
}

/** As a phone there shows it: "2026-12-26 18:30". */
const asRead = (time: Date, timeZone: string) =>
  new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'short' }).format(time);

const offers = (member: Member) => member.tap('この候補を送る');
const appointments = (scene: Pick<Scene, 'service'>, method: string) =>
  scene.service.calls('/v3/users/appointments').then((all) => all.filter((call) => call.method === method));

journey(
  'two members arrange a date, and call it off',
  { situation: 'just matched' },
  async (misaki, { another }) => {
    // He is on a journey, and reads her times as his own.
    const daichi = await meet(misaki, another, 'Europe/London');
    await misaki.tap('#ScheduleBannerButton');
    await fillsIn(misaki, '候補1', 0);
    await fillsIn(misaki, '候補2', 3);
    const time = await timeIn(misaki, '候補2');
    await offers(misaki);
    await misaki.sees(/^候補日時を/);
    await misaki.sees('デートの日程候補を送りました');
    await misaki.seesNoMore('デートの日程を決めませんか？');

    await daichi.seesNoMore('デートの日程を決めませんか？');
    await daichi.tap('デートの日程候補を送りました');
    await daichi.tap(asRead(time, 'Europe/London'));
    await daichi.tap('この日時で会う');
    await daichi.sees('デートの日程が決まりました');

    await misaki.tap('デートの日程が決まりました');
    const [day = '', hour = ''] = asRead(time, 'Asia/Tokyo').split(' ');
    await misaki.sees('デートの約束ができました！', new RegExp(`^${day} \\(.\\)$`), hour);
    await misaki.tap('キャンセルを申し込む');
    await misaki.tap('申し込む');
    await misaki.sees('デートのキャンセルを申請しました');
    await daichi.tap('デートのキャンセルを申請しました');
    await daichi.tap('キャンセルに同意する');
    await daichi.sees('デートがキャンセルされました', 'デートの日程を決めませんか？');
    await misaki.sees('デートがキャンセルされました', 'デートの日程を決めませんか？');
  },
);

journey(
  'an offer whose answer is lost is made once, and a refused step tells what has become of the date',
  { situation: 'just matched' },
  async (misaki, { another, service }) => {
    const daichi = await meet(misaki, another);
    await misaki.tap('#ScheduleBannerButton');
    await fillsIn(misaki, '候補1', 0);
    await service.change({
      keep: true,
      faults: [{ path: '/v3/users/appointments', method: 'POST', reply: 'malformed', afterwards: true }],
    });
    await offers(misaki);
    await misaki.sees('デートの日程候補を送りました');
    assert.equal((await appointments({ service }, 'POST')).length, 1);

    // Both have it before them when she takes it back.
    await daichi.tap('デートの日程候補を送りました');
    await daichi.tap(/^\d{4}-\d\d-\d\d \d\d:\d\d$/);
    await misaki.tap('#CalendarButton');
    await misaki.tap('取り下げる');
    await misaki.tap('取り下げる');
    await misaki.sees('デートの日程を決めませんか？');
    await daichi.tap('この日時で会う');
    await daichi.sees('この日程は、すでに変更されています。');
    await daichi.tap('OK');
    await daichi.sees('このデートの予定は、もうありません');
    await daichi.tap('閉じる');
    await daichi.sees('デートの日程を決めませんか？');
  },
);

journey(
  'a member tells how a past date was, about the one whom she met',
  { situation: 'dates', members: ['japaneseWoman'] },
  async (misaki, { service }) => {
    await signIn(misaki);
    await misaki.tap('マイページ');
    await misaki.tap('約束一覧');
    await misaki.sees('約束済み', '日時を選ぶ', 'キャンセル希望');
    await misaki.tap('過去');
    // The first questions come late: those about the second partner take their place.
    await service.change({ keep: true, faults: [{ path: '/v1/users/feedback', delay: 3000 }] });
    const buttons = misaki.page.getByRole('button', { name: /^評価する, / }).filter({ visible: true });
    const name = (await buttons.nth(1).getAttribute('aria-label'))!.slice('評価する, '.length);
    await buttons.nth(0).tap();
    await buttons.nth(1).tap();
    await misaki.sees(new RegExp(`^${name}さんとのデートは`));
    await misaki.tap('とても楽しかった');
    await misaki.page.getByRole('radio', { name: 'はい', exact: true }).first().tap();
    await misaki.tap('送信する');
    await misaki.tap('送信する');
    await misaki.seesNoMore('送信する');
    const [saved, ...others] = (await service.calls('/v1/users/feedback')).filter(
      ({ method }) => method === 'POST',
    );
    assert.deepEqual([saved?.body.feedback_content_ids, others.length], ['11,21', 0]);
    const asked = (await service.calls('/v1/users/feedback')).filter(({ method }) => method === 'GET');
    assert.equal(String(saved?.body.target_user_id), String(asked[1]?.query.target_user_id));

    const more = async () => {
      await misaki.page.mouse.wheel(0, 2000);
      const lists = await service.calls('/v3/users/appointments');
      return lists.some(({ query }) => String(query.page) === '2');
    };
    await misaki.find('#ScheduleListWrapper').last().hover();
    await until('older dates have come', more);
  },
);

journey(
  'reminders come at the start and at each return, and lead to the dates',
  { situation: 'every reminder' },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await member.reload();
    await member.sees('デートのお知らせ', '約束のお相手が退会しました', 'デートの約束ができました');
    await member.tap('閉じる');
    await member.seesNoMore('デートのお知らせ');
    await leaveAndComeBack(member);
    await member.tap('今日の約束, 1');
    await member.sees('これから', '約束済み');
  },
);
