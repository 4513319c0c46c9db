/*
 * Two journeys through the profile editor. The first changes the tweet, photo, movie, a tag and
 * the height, under answers that fail in two ways, and ends with a man looking at the result in a
 * client of his own. The second holds back profile answers and releases them between two saves, so
 * that older data arrives on top of a newer choice. Its outcome is read from the service, not from
 * the screen.
 */
import assert from 'node:assert/strict';
import { join } from 'node:path';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

const photo = join(import.meta.dirname, '../../assets/images/woman/main4471.webp');
const movie = join(import.meta.dirname, '../../assets/backgrounds/match/background_video.mp4');
const update = '/v1/users/me/profile/update';

journey('a woman renews her profile, and others see it', {}, async (member, { service, another }) => {
  await signIn(member);
  await member.tap('マイページ');
  await member.tap('#EditProfileButton');

  // What the service refuses stays typed; what it saved without a word isn't sent again.
  const tweet = 'おいしいパン屋さんを探しています';
  await member.tap('#EditTweet');
  await service.change({ faults: [{ path: update, status: 422, message: 'もう少し短くしてください' }] });
  await member.tap('文字を消す');
  await member.page.keyboard.type(tweet);
  await member.tap('保存');
  await member.sees('もう少し短くしてください');
  await member.tap('OK');
  await service.change({ faults: [{ path: update, reply: 'malformed', afterwards: true }] });
  await member.tap('保存');
  await member.sees('保存しました');
  // The refused save and the one with the unreadable answer make 2. A third call would mean that
  // the client had sent the saved text again.
  assert.equal((await service.calls(update)).length, 2);
  await member.seesNoMore('保存しました');
  await member.sees(tweet);

  await member.tap('#EditMainImage');
  await member.tap('写真を変更する');
  await member.tap('追加する');
  // The wait has to begin before the tap that opens the chooser, because the event isn't repeated
  // for a listener that comes later.
  const choosing = member.page.waitForEvent('filechooser');
  await member.tap('アルバムから選ぶ');
  await (await choosing).setFiles(photo);
  await member.tap('完了');
  await member.seesNoMore('アップロード中…');

  // The first wait was used up by the photo, so the movie needs one of its own.
  const filming = member.page.waitForEvent('filechooser');
  await member.tap('動画を追加');
  await member.tap('追加する');
  await member.tap('アルバムから選ぶ');
  await (await filming).setFiles(movie);
  await member.sees('動画 1');

  await member.tap('アピールタグを設定');
  const tag = member.find(/, ＋ 追加$/).first();
  // The label is the tag's name followed by ", ＋ 追加", so the part before the first comma is the
  // name. Taking whichever tag comes first ties the journey to no particular one. The name is
  // needed again at the end, when the man looks for it.
  const name = (await tag.getAttribute('aria-label'))?.split(',')[0] ?? '';
  await member.tap(`${name}, ＋ 追加`);
  await member.sees(`${name}, 追加済み`);
  await member.tap('閉じる');

  await member.tap('#EditBasicProfile');
  await member.tap('身長');
  await member.tap('165cm');
  await member.sees('身長, 165cm');

  // Read after both the photo and the movie were handed over, and still expected to be 1.
  assert.equal((await service.state<{ uploadCount: number }>('japaneseWoman')).uploadCount, 1);

  const man = await another();
  await signIn(man, 'japaneseMan');
  await man.open(`/?link=${encodeURIComponent('quorel://userprofile/101')}`);
  await man.sees(tweet, '165cm', name);
});

journey(
  'a choice that was just saved stays, whatever older answers come',
  {},
  async (member, { service }) => {
    await signIn(member);
    await member.tap('マイページ');
    await member.tap('#EditProfileButton');
    await member.tap('#EditOtherProfile');
    const openAreas = () => member.tap(/^デートエリア/);
    // Waits until the notice has come and gone, or the notice of one save could be taken for that
    // of the next.
    const choose = async (...areas: string[]) => {
      await member.tap('東京都');
      for (const area of areas) await member.tap(area);
      await member.tap('完了');
      await member.sees('保存しました');
      await member.seesNoMore('保存しました');
    };

    // The profile as it was is on its way while the choice is saved, and the one with the choice in it gets stuck.
    const late: (() => Promise<void>)[] = [];
    // The next two profile requests reach the service at once, but their answers are kept in late.
    // Each answer therefore shows the profile as it was when fetched, not when released. After two
    // the route no longer applies, and later requests pass untouched.
    await member.page.route(
      '**/v1/users/me/profile?*',
      async (route) => {
        const response = await route.fetch();
        late.push(() => route.fulfill({ response }));
      },
      { times: 2 },
    );
    await member.tap('戻る');
    await member.tap('#EditOtherProfile');
    await openAreas();
    await choose('渋谷・原宿', '新宿');
    await openAreas();
    // The old answers are let go while the list of areas is open again, between the two saves. The
    // check below makes sure that two were really held, or the journey would prove nothing.
    for (const answer of late) await answer();
    assert.equal(late.length, 2);
    await choose('恵比寿・代官山');
    const { choices } = await service.state<{ choices: { dateAreaIds: number[] } }>('japaneseWoman');
    // Two areas from the first save and one from the second make three ids. Had a late answer
    // reset the choice, the second save would have lost the first two. sort() compares as text
    // here, which gives the right order because the ids all have four digits.
    assert.deepEqual(choices.dateAreaIds.sort(), [1302, 1303, 1308]);
  },
);
