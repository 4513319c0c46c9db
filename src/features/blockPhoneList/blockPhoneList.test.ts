/*
 * Runs a removal whose answer is lost, together with the check that follows it, and looks at what
 * the list holds afterwards. The route decides: on BlockPhoneList a refresh brings one row, on
 * BlockPhone nothing is loaded.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { currentRouteName } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';

import { deleteBlockedPhoneRequested } from './actions';
import { BlockPhoneListSaga } from './saga';
import { blockPhoneListSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigationRef', () => ({ currentRouteName: jest.fn() }));

it.each([
  ['BlockPhoneList', 1],
  ['BlockPhone', 0],
])(
  'after a removal of which nobody can tell, the list is read anew where it is open: %s',
  async (route, rows) => {
    jest.mocked(currentRouteName).mockReturnValue(route);
    // Taken from the end by pop: the check of the removal gets the lost answer, and the refresh,
    // where there is one, gets the row.
    const answers = [{ body: { blocked_phones: [{ phone_number: '080' }] } }, lost];
    const { store, settle } = testStore([BlockPhoneListSaga], {
      'POST /v1/users/blocked_phones/delete': lost,
      'GET /v1/users/blocked_phones': () => answers.pop()!,
    });
    store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
    store.dispatch(deleteBlockedPhoneRequested('090'));
    await settle();
    expect(blockPhoneListSelector(store.getState())).toHaveLength(rows);
  },
);
