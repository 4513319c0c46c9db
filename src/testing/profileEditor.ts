/*
 * Prepares a store in which a member is logged in and their profile has been asked for, with the
 * error and editing sagas running against canned replies. Tests build those replies from the route
 * names and bodies here, or hold one back with a promise they resolve themselves.
 */
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import { EditProfileSaga } from '@/features/editProfile/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';

import { ownProfileReply } from './ownProfile';

export const own = 'GET /v1/users/me/profile';
export const update = 'POST /v1/users/me/profile/update';
export const done = { body: { result: true, message: '' } };

/**
 * `fields` changes the profile and `more` what surrounds it. The merged profile is written last,
 * so a `profile` key in `more` has no effect.
 */
export const profile = (
  fields: Partial<Record<keyof typeof ownProfileReply.profile, unknown>> = {},
  more = {},
) => ({
  body: {
    ...ownProfileReply,
    ...more,
    profile: { ...ownProfileReply.profile, ...fields },
  },
});

/** Somebody who edits their profile, with the service behind it. */
export async function signedIn(replies: Replies) {
  // The caller's replies come last: an entry for `own` replaces the default profile.
  const test = testStore([ErrorInterceptorSaga, EditProfileSaga], { [own]: profile(), ...replies });
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  test.store.dispatch(fetchMyProfileRequested());
  await test.settle();
  return { ...test, state: () => test.store.getState().editProfile };
}

/** A reply that comes when the test says so. */
export function later() {
  // A promise runs its executor at once, so this empty function has already been replaced by the
  // real resolver when `answer` is returned.
  let answer = (_: Awaited<typeof waiting>) => {};
  const waiting = new Promise<{ status?: number; body: unknown }>((resolve) => (answer = resolve));
  return { waiting, answer };
}
