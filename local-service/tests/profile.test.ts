import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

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
  assert.equal((await upload(`data:image/png;base64,${btoa('no picture')}`)).status, 422);
  assert.equal((await upload(`data:image/png;base64,${pixel}`)).body.result, true);

  await client.ask('POST', '/v1/users/me/profile/update', {
    multipart: { edit_type: 'update', height: '161', prof_figure_id: '3', visual_type_list: '5,2' },
  });
  await client.ask('POST', '/v1/users/me/profile/update', {
    multipart: { edit_type: 'update', tweet: 'やあ', comment: 'はじめまして' },
  });
  assert.equal((await post(99)).body.profile_initialized, true);

  const { body } = await client.ask('GET', '/v1/users/me/profile');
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
  const accept = () => man.ask('POST', '/v1/users/friend_invites', { multipart: { invite_code } });
  assert.equal((await accept()).body.result, true);
  assert.equal((await accept()).body.result, false);
});
