/*
 * Follows conversations through the list and the chat: messages that arrive, a search by words, a
 * list that fails to load and a block that comes late. The first journey needs two members with
 * separate logins, and the man's unread count goes with it from 6 up to 9 and back to 6. The last
 * two change how the service answers after signing in, so that only what follows meets the fault
 * or the delay.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

/**
 * Rows out of view are left out. Their order in the document isn't relied upon: names sorts them
 * by their height on the screen.
 */
const rows = ({ page }: Member) => page.getByTestId('MessageListCell').filter({ visible: true });
/** With whom the conversations are, from the top down. */
const names = async (member: Member) =>
  (await rows(member).evaluateAll((all) => all.map((row) => [row.getBoundingClientRect().y, row.ariaLabel])))
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([, label]) => String(label).split(' ')[0]);

async function writes(member: Member, text: string): Promise<void> {
  await member.type('メッセージを入力', text);
  await member.tap('送信');
}

/** What else can be done with a row. */
async function chooses(member: Member, name: string, choice: string): Promise<void> {
  await rows(member)
    .filter({ hasText: new RegExp(name) })
    .click({ button: 'right' });
  await member.tap(choice);
}

journey(
  'messages arrive in the list, in another tab and while the member is away',
  { situation: ['conversations', 'just matched'] },
  async (daichi, { another }) => {
    await signIn(daichi, 'japaneseMan');
    const misaki = await another();
    await signIn(misaki);
    await misaki.tap(/^トーク/);
    await misaki.page.goBack();
    await misaki.sees('おすすめ');
    await misaki.tap(/^トーク/);
    await misaki.tap(/^マッチング/);
    // His picture stands above the list, too, among those who take calls.
    await rows(misaki).filter({ hasText: '大地' }).tap();

    await daichi.sees('トーク, 未読6件');
    await writes(misaki, 'はじめまして！');
    await daichi.sees('トーク, 未読7件');

    await daichi.tap(/^トーク/);
    await daichi.sees('はじめまして！');
    // Index 1 is the second row: someone still stands above her until she is pinned.
    assert.equal((await names(daichi))[1], '美咲');
    await writes(misaki, '週末はお休みですか？');
    await daichi.sees('週末はお休みですか？', '未読8件');

    await chooses(daichi, '美咲', 'ピン留めする');
    await daichi.sees(/^美咲.*ピン留め中/);
    assert.equal((await names(daichi))[0], '美咲');
    // Read after the pin, when the second row belongs to someone else, who can then be hidden.
    const [, other = ''] = await names(daichi);
    await chooses(daichi, other, '非表示にする');
    // The space closes the name, so a longer name with the same beginning doesn't count.
    await daichi.seesNoMore(new RegExp(`^${other} `));

    // The blank page takes the client away but leaves his login in the browser context, so the
    // next message comes while nothing of it runs for him.
    await daichi.open('about:blank');
    await writes(misaki, 'また連絡しますね');
    await misaki.sees('また連絡しますね');
    await daichi.open('/');
    await daichi.sees('未読9件');
    await daichi.tap(/^トーク/);
    await daichi.tap(/^美咲.*また連絡しますね/);
    await daichi.sees('はじめまして！');
    await daichi.tap('戻る');
    // Opening the chat has read her three messages, so 9 falls to 6.
    await daichi.sees('未読6件');
    assert.equal((await names(daichi))[0], '美咲');
  },
);

journey(
  'a VIP man finds what was said by its words',
  { situation: ['conversations', 'vip'] },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await member.tap(/^トーク/);
    await member.type('メッセージを検索', 'そう');
    await member.tap(/^はるな.*3件のメッセージ/);
    await member.tap(/^はるな.*そう/);
    await member.sees('メッセージを入力');
    await member.tap('戻る');
    await member.tap('戻る');
    await member.type('メッセージを検索', 'そんな言葉はない');
    await member.sees('見つかりませんでした');
    await member.tap('リセット');
    await member.sees('やりとり中');
  },
);

journey(
  'a list that can’t be loaded says so once, and tries again',
  { situation: 'conversations' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await service.change({ keep: true, faults: [{ path: '/v5/users/matchs', status: 503 }] });
    await member.tap(/^トーク/);
    await member.sees('読み込めませんでした');
    // The list itself already tells of the failure; a dialog would say it a second time.
    assert.equal(await member.page.getByRole('alertdialog').count(), 0);
    await member.tap('もう一度試す');
    await member.sees('やりとり中');
    await member.seesNoMore('読み込めませんでした');
  },
);

journey(
  'who can be called now stands above the conversations before one can be pressed',
  { situation: 'conversations' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.sees(/^トーク, 未読/);
    const late = { path: '/v1/calls/callable_users', delay: 700 };
    await service.change({ keep: true, faults: [late] });
    await member.tap(/^トーク/);
    const first = rows(member).first();
    await first.waitFor();
    // Measured before the late block appears and compared afterwards, so a row that is pushed
    // down, and could be missed by a finger, fails the journey.
    const place = await first.boundingBox();
    await member.sees('いま通話できる女性');
    assert.deepEqual(await first.boundingBox(), place);
  },
);
