/*
 * Follows profile data from the member who enters it to the member who looks at it: filling in a
 * new profile, invitation codes, edits waiting for review, and who may see pictures and movies.
 * The tests share one service and run in order, and three of them set the situation they need
 * before signing anybody in. Where both sides matter, one client writes as member 101 and the
 * other reads that member's public profile.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

/**
 * A complete PNG in base64, kept as one constant because the first test compares the downloaded
 * bytes with it.
 */
const pixel =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a newcomer completes the profile step by step', async () => {
  await local(service, 'situation', { situation: 'newcomer' });
  const client = await signedIn(service, 'japaneseWoman');
  const post = (step: number) =>
    client.call('POST', '/v1/users/initialize_profile_step', { json: { auth_token: client.token, step } });
  assert.equal((await post(2)).body.initialize_profile_step_for_app, 2);

  const upload = (image: string) =>
    client.ask('POST', '/v1/users/me/profile/images/create', { multipart: { image } });
  // The data URL is well formed and claims to be a PNG, but its bytes are plain text, so the
  // refusal must come from looking at the content.
  assert.equal((await upload(`data:image/png;base64,${btoa('no picture')}`)).status, 422);
  assert.equal((await upload(`data:image/png;base64,${pixel}`)).body.result, true);

  // The two updates send different fields, and all of them are read back together below, so the
  // second must leave alone what the first one stored.
  await client.ask('POST', '/v1/users/me/profile/update', {
    multipart: { edit_type: 'update', height: '161', prof_figure_id: '3', visual_type_list: '5,2' },
  });
  await client.ask('POST', '/v1/users/me/profile/update', {
    multipart: { edit_type: 'update', tweet: 'やあ', comment: 'はじめまして' },
  });
  assert.equal((await post(99)).body.profile_initialized, true);

  const { body } = await client.ask('GET', '/v1/users/me/profile');
  // Values go in as strings and ids but come back ready to show: '161' as the number 161, '3' as
  // one label, and '5,2' as a list of two labels.
  assert.deepEqual(
    [body.profile.height, body.profile.prof_figure, body.profile.visual_type_list],
    [161, '普通', ['さわやか', 'きれい系']],
  );
  assert.deepEqual(
    [body.profile.tweet.was_accepted, body.profile.comment.was_accepted],
    ['やあ', 'はじめまして'],
  );
  const [picture] = body.profile_images;
  assert.equal(picture.main, true);
  // The picture is fetched by its URL with plain fetch, without the client, and must come back
  // with the same type and bytes as were sent.
  const file = await fetch(picture.image.was_accepted);
  assert.deepEqual(
    [file.headers.get('content-type'), Buffer.from(await file.arrayBuffer()).toString('base64')],
    ['image/png', pixel],
  );
});

test('an invitation code works once', async () => {
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const { invite_code } = (await woman.ask('GET', '/v1/users/friend_invites')).body;
  assert.equal(invite_code.length, 8);
  // Both calls send the same code from the same man, so the second one fails only because the
  // first has used it.
  const accept = () => man.ask('POST', '/v1/users/friend_invites', { multipart: { invite_code } });
  assert.equal((await accept()).body.result, true);
  assert.equal((await accept()).body.result, false);
});

test('while an edit is in review, others see what was there before', async () => {
  await local(service, 'situation', { situation: 'slow review' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const own = async () => (await woman.ask('GET', '/v1/users/me/profile')).body;
  const seen = async () => (await man.ask('GET', '/v2/users/101/profile')).body;
  // This snapshot has to be taken before the edits, as the last assertion compares the whole
  // answer with it and not just the edited fields.
  const before = await seen();
  await woman.ask('POST', '/v1/users/me/profile/update', { multipart: { tweet: '新しいつぶやき' } });
  await woman.ask('POST', '/v1/users/me/profile/images/update', {
    multipart: { image: `data:image/png;base64,${pixel}`, target_sort_order: '0' },
  });
  const { profile, profile_images } = await own();
  assert.deepEqual([profile.tweet.value, profile.tweet.status], ['新しいつぶやき', 'pending']);
  assert.equal(profile_images[0].approvable_status, 'pending');
  // During review the owner gets two pictures for one place: value is the new one and was_accepted
  // the earlier one.
  assert.notEqual(profile_images[0].image.value, profile_images[0].image.was_accepted);
  assert.deepEqual(await seen(), before);
});

test('a member says who sees a picture, and shows a movie', async () => {
  await local(service, 'situation', { situation: 'fresh' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const post = (path: string, multipart: Record<string, string>) =>
    woman.ask('POST', `/v1/users/me/profile/${path}`, { multipart });
  const role = (place: string) => post('images/update_role', { target_sort_order: place, target_role: '2' });
  // Place 0 refuses the role that place 1 accepts, so the first picture cannot be limited this
  // way.
  assert.equal((await role('0')).body.result, false);
  assert.equal((await role('1')).body.result, true);
  // btoa throws on characters above U+00FF, so the ellipsis has to be removed first. What remains
  // starts with four bytes followed by 'ftyp' at offsets 4 to 7.
  const film = `data:video/mp4;base64,${btoa('\0\0\0\x18ftypmp42…'.replace('…', ''))}`;
  assert.equal((await post('movies/create', { movie: film })).body.result, true);

  const { body } = await man.ask('GET', '/v2/users/101/profile');
  assert.equal(body.profile_images[1].image_role, 'matching_user_only');
  // Both ends of a byte range are inclusive, so 4-7 asks for four bytes, and 206 shows that only a
  // part was sent.
  const file = await fetch(body.profile_movies[0].movie.value, { headers: { range: 'bytes=4-7' } });
  assert.deepEqual([file.status, await file.text()], [206, 'ftyp']);
});
