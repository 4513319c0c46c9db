import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { postInstantDateSucceeded } from '@/features/meetUp/instantDates/actions';
import { postMeetUpSucceeded, resetMeetUpPost } from '@/features/meetUpPost/actions';
import { testStore } from '@/store/testStore';

import { PostSuccessModal } from './PostSuccessModal';

async function open() {
  const { store, actionTypes } = testStore([]);
  const tell = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  await render(
    <Provider store={store}>
      <PostSuccessModal />
    </Provider>,
  );
  return { store, actionTypes, tell };
}

it('tells of each success once, whatever becomes of its form, and then has the points looked at', async () => {
  const { store, actionTypes, tell } = await open();
  await tell(postMeetUpSucceeded());
  // As the form does when it closes.
  await tell(resetMeetUpPost());
  await tell(postInstantDateSucceeded());
  expect(screen.getAllByText('Recruitment has been completed')).toHaveLength(2);
  expect(store.getState().meetUpReducer.instantDates.postInstantDateSucceeded).toBeFalsy();
  await fireEvent.press(screen.getByTestId('CloseButton'));
  expect(actionTypes().at(-1)).toBe('SetIsNeedCheckLackOfPoints');
  // The next one tells of itself alone.
  await tell(postInstantDateSucceeded());
  expect(screen.getAllByText('Recruitment has been completed')).toHaveLength(1);
});
