/*
 * Follows a post on the bulletin board from writing to deletion, then checks the filters, the
 * review and the reading of day labels. All but the last test talk to one shared service and set
 * their situation first. The board helper reads what a member sees, ownPost what the member has
 * written, and the tests compare the two.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { dayOfLabel } from '../world/posts.ts';
import { local, signedIn, testService } from './client.ts';
import type { Client, Json } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

const be = (situation: string | string[]) => local(service, 'situation', { situation });
const board = async (reader: Client, query: Record<string, string | number> = {}): Promise<Json[]> =>
  (await reader.ask('GET', '/v3/users/bulletin_boards/', { query })).body.response;
/**
 * Null when the member has no post.
 */
const ownPost = async (author: Client): Promise<Json> =>
  (await author.ask('GET', '/v4/users/bulletin_boards/edit')).body.response;

/** Today, as clients write it. */
const today = () => {
  // Moves the clock nine hours ahead and then reads it as UTC, which gives the day in Japan: 16:00
  // UTC on December 31 is already January 1 there.
  const [, month, day] = new Date(Date.now() + 9 * 3_600_000).toISOString().slice(0, 10).split('-');
  // Number drops the leading zero, so "01" and "05" become "1/5".
  return `今日 ${Number(month)}/${Number(day)}(月)`;
};
const form = {
  body: '美術館に行きませんか',
  hide_matched: '0',
  meet_up_place_prof_address_ids: '13,27',
  man_count: '1',
  woman_count: '2',
  date_plan_id: '2',
  date_budget_id: '3',
  place_text: '上野',
};
const address = '/v2/users/bulletin_boards';

test('a post is written once, found by the other sex, edited and deleted', async () => {
  await be('fresh');
  const [man, woman] = [await signedIn(service, 'japaneseMan'), await signedIn(service, 'japaneseWoman')];
  assert.equal(await ownPost(man), null);
  // Sends the same post each time: the first is taken and the second refused, because a member has
  // one post at a time.
  const write = () =>
    man.ask('POST', address, { multipart: { ...form, target_date: today(), time_slot: '3' } });
  assert.equal((await write()).body.result, true);
  assert.equal((await write()).body.result, false);

  const own = await ownPost(man);
  assert.deepEqual(
    own.meet_up_places.map(({ id }: Json) => id),
    [13, 27],
  );
  const found = await board(woman, { freeword_bulletin_board: '美術館' });
  // The board gives places by name where the author's own view gives ids, so 13 shows up here as
  // 東京都.
  assert.deepEqual([found.length, found[0].id, found[0].meet_up_places[0]], [1, own.id, '東京都']);
  // Authors see their own post at the head of their board.
  assert.equal((await board(man))[0].id, own.id);

  // Leaves place_text out of the edit altogether. The check below shows that a missing field
  // clears the old text to null instead of keeping it.
  const { place_text: _, ...withoutPlace } = form;
  const changed = { ...withoutPlace, body: '動物園', target_id: String(own.id), remove_image: '0' };
  await man.ask('POST', `${address}/edit`, { multipart: changed });
  assert.deepEqual([(await ownPost(man)).body, (await ownPost(man)).place_text], ['動物園', null]);
  // No id is sent: the login alone tells whose post goes.
  await man.ask('POST', '/v1/users/bulletin_boards/delete', { json: {} });
  assert.equal(await ownPost(man), null);
  assert.deepEqual(await board(woman, { freeword_bulletin_board: '動物園' }), []);
});

test('the board is narrowed by age, day and place, and a post in review is on nobody’s', async () => {
  await be(['fresh', 'slow review']);
  const woman = await signedIn(service, 'japaneseWoman');
  const all = await board(woman);
  // The day comes from a post that is really there, so the range does not depend on the date of
  // the test run.
  const day = all[0].target_date;
  const narrowed = await board(woman, {
    age_range: '20..35',
    target_date_range: `${day}..${day}`,
    meet_up_place_prof_address_ids: '13',
  });
  // Both limits matter: an empty list would pass the loop below unchecked, and a full one would
  // mean that nothing was filtered.
  assert.ok(narrowed.length > 0 && narrowed.length < all.length);
  for (const { profile, target_date, meet_up_places } of narrowed) {
    assert.ok(profile.age <= 35 && target_date === day && meet_up_places.includes('東京都'));
  }
  await woman.ask('POST', address, { multipart: { ...form, target_date: today(), time_slot: '0' } });
  assert.equal((await ownPost(woman)).approvable_status, 'pending');
  // An accepted post would stand first here, as the man's does in the test before; one in review
  // is missing even from its author's board.
  assert.notEqual((await board(woman))[0].body, form.body);
});

test('a day label means the nearest such day', () => {
  // The label has no year, so the nearest one counts. From 2026-12-31, January 1 is one day ahead
  // in 2027 but 364 days back in 2026; the next line is the same case the other way round.
  assert.equal(dayOfLabel('Tomorrow 1/1(Fri)', '2026-12-31'), '2027-01-01');
  assert.equal(dayOfLabel('12/31(木)', '2027-01-01'), '2026-12-31');
  assert.equal(dayOfLabel('', '2027-01-01'), undefined);
});
