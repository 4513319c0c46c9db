/*
 * Checks the member search by walking through all its pages and comparing the collected rows. One
 * helper follows the paging until the service says there is no next page, and the tests for
 * paging, sorting, filters and free words work on the complete lists it returns. Filters are
 * judged against the unfiltered list, so expected results follow from the data and are not written
 * out as fixed ids.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Client } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

interface Row {
  user_id: number;
  sex_enum: string;
  age: number;
  height: number;
  online: boolean;
  current_sign_in_at: string;
  created_at: string;
  gold_charging_member: boolean;
  centurion_charging_member: boolean;
  prof_address: string;
  profile_image: string;
}

/**
 * Collects every page into one list. Each answer's next_target is sent back with the following
 * page number, and an empty one ends the loop; it starts empty too, which is why the check comes
 * after the first request.
 */
async function everybody(client: Client, query: Record<string, string | number> = {}): Promise<Row[]> {
  const rows: Row[] = [];
  let next = '';
  let page = 1;
  do {
    // The caller's query is spread last, so a sort given there replaces the default 0.
    const { body } = await client.ask('GET', '/v4/users/opp/profiles', {
      query: { sort: 0, page, next_target: next, ...query },
    });
    assert.equal(body.loaded_page_index, page);
    assert.ok(body.profiles.length <= body.disp_count);
    rows.push(...body.profiles.map((row: { profile: Row }) => row.profile));
    next = body.next_target;
    page += 1;
  } while (next !== '');
  return rows;
}

test('paging shows every member of the other sex exactly once', async () => {
  const rows = await everybody(await signedIn(service, 'japaneseMan'));
  assert.ok(rows.length > 60);
  // A set drops repeated ids, so equal sizes mean that no member came up on two pages.
  assert.equal(new Set(rows.map((row) => row.user_id)).size, rows.length);
  assert.ok(rows.every((row) => row.sex_enum === 'female'));
});

test('the picture of a listed member can be fetched', async () => {
  const [row] = await everybody(await signedIn(service, 'indonesianWoman'));
  const picture = await fetch(row!.profile_image);
  assert.deepEqual([picture.status, picture.headers.get('content-type')], [200, 'image/jpeg']);
});

test('the crowd has more than 1,000 rows', async () => {
  await local(service, 'situation', { situation: 'crowd' });
  assert.ok((await everybody(await signedIn(service, 'japaneseWoman'))).length >= 1000);
  // Puts the smaller world back, because the tests after this one use the same service.
  await local(service, 'situation', { situation: 'fresh' });
});

/**
 * Times are compared as text, which gives their order in time as long as they share one format and
 * time zone. Equal neighbours are allowed.
 */
const descending = (times: string[]) =>
  times.every((time, index) => index === 0 || time <= times[index - 1]!);

test('each sort gives its order', async () => {
  const client = await signedIn(service, 'japaneseWoman');
  const [logins, registrations, plans] = await Promise.all(
    [1, 2, 3].map((sort) => everybody(client, { sort })),
  );
  assert.ok(descending(logins!.map((row) => row.current_sign_in_at)));
  assert.ok(descending(registrations!.map((row) => row.created_at)));
  // Sort 3 also narrows the list: it leaves out members without one of the two paid plans, so it
  // must be shorter than the list sorted by login.
  assert.ok(plans!.length > 0 && plans!.length < logins!.length);
  assert.ok(plans!.every((row) => row.gold_charging_member || row.centurion_charging_member));
});

/**
 * Each entry has the query parameter, its value, and the same rule written as a check on a row.
 * Ranges include both ends, so 25..30 keeps members aged 25 and 30.
 */
const filters: [string, string, (row: Row) => boolean][] = [
  ['age_range', '25..30', (row) => row.age >= 25 && row.age <= 30],
  ['user_profile_height_in', '155..160', (row) => row.height >= 155 && row.height <= 160],
  ['user_profile_prof_address_id_in', '13,14', (row) => ['東京都', '神奈川県'].includes(row.prof_address)],
  ['online_true', '1', (row) => row.online],
];

for (const [name, value, fits] of filters) {
  test(`the filter ${name} keeps exactly those who fit`, async () => {
    const client = await signedIn(service, 'japaneseMan');
    const [all, found] = await Promise.all([everybody(client), everybody(client, { [name]: value })]);
    // sort() without a comparison orders numbers as text, which does no harm here because both
    // lists are ordered the same way.
    const ids = (rows: Row[]) => rows.map((row) => row.user_id).sort();
    // Guards against an empty comparison: a filter that finds nobody, or lets everybody through,
    // proves nothing.
    assert.ok(found.length > 0 && found.length < all.length);
    assert.deepEqual(ids(found), ids(all.filter(fits)));
  });
}

test('a free word finds what a member wrote', async () => {
  const client = await signedIn(service, 'japaneseMan');
  const found = await everybody(client, { freeword_cont: '谷根千' });
  assert.ok(found.some((row) => row.user_id === 101));
});
