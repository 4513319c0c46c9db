import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchMeetUpYourOwnPostReceived } from '@/features/meetUp/ownPost/actions';
import type { MeetUpRecord } from '@/features/meetUp/records';
import {
  deleteMeetUpFailed,
  deleteMeetUpRequested,
  deleteMeetUpSucceeded,
} from '@/features/meetUpPost/actions';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { SelfMeetUpPostButton } from './SelfMeetUpPostButton';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

async function open() {
  const { store, actionTypes } = testStore([]);
  const tell = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  const show = () =>
    render(
      <Provider store={store}>
        <SelfMeetUpPostButton />
      </Provider>,
    );
  const confirm = async () => {
    await fireEvent.press(screen.getByText('Delete'));
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
  };
  return { tell, show, confirm, actionTypes };
}

it('is there only with a post, and closes the profile once that is deleted', async () => {
  const { tell, show, confirm, actionTypes } = await open();
  await show();
  expect(screen.queryByText('Delete')).toBeNull();
  await tell(fetchMeetUpYourOwnPostReceived({ id: 5 } as MeetUpRecord));
  await confirm();
  await tell(deleteMeetUpFailed());
  expect(goBackFrom).not.toHaveBeenCalled();
  await confirm();
  await tell(deleteMeetUpSucceeded());
  expect(goBackFrom).toHaveBeenCalledTimes(1);
  expect(actionTypes().filter((type) => type === 'DeleteMeetUpRequest')).toHaveLength(2);
});

it('leaves a profile open that a deletion elsewhere has nothing to do with', async () => {
  const { tell, show } = await open();
  await tell(deleteMeetUpRequested());
  await tell(deleteMeetUpSucceeded());
  await show();
  await tell(fetchMeetUpYourOwnPostReceived({ id: 5 } as MeetUpRecord));
  expect(goBackFrom).not.toHaveBeenCalled();
});
