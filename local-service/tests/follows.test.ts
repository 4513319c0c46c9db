/*
 * Checks against a running service that a follow shows alike in the caster's profile, the rankings
 * and the man's own list. The service starts while the module loads and stops after the test.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Service } from '../service.ts';
import { signedIn, testService } from './client.ts';

const service: Service = await testService();
after(() => service.stop());

test('a man follows a caster, sees so wherever she stands, and hears no more of who blocked him', async () => {
  const man = await signedIn(service, 'japaneseMan');
  const isFollowing = async () => {
    const profile = await man.ask('GET', '/v2/users/101/profile');
    const { body } = await man.ask('GET', '/v1/livecasts/rankings');
    const ranked = body.rankings.publisher.current_month.find(
      (row: { user_id: number }) => row.user_id === 101,
    );
    // Both places have to agree before either is believed, so each later check of this flag covers
    // the profile and the ranking.
    assert.equal(ranked.is_following, profile.body.is_following);
    return ranked.is_following;
  };
  const followed = async () => (await man.ask('GET', '/v1/livecasts/following_livecasts')).body.profiles;

  assert.equal(await isFollowing(), false);
  const json = { auth_token: man.token, followed_user_id: 101 };
  await man.call('POST', '/v1/livecasts/follow', { json });
  assert.equal(await isFollowing(), true);
  assert.deepEqual([(await followed()).length, (await followed())[0].place], [1, '東京都']);

  // The block is set straight in the world, 101 against 102, so no call of hers is needed.
  service.world.bonds.setBlock(101, 102, true);
  assert.deepEqual(await followed(), []);
  service.world.bonds.setBlock(101, 102, false);
  await man.ask('DELETE', '/v1/livecasts/unfollow', { query: { followed_user_id: 101 } });
  assert.equal(await isFollowing(), false);
});
