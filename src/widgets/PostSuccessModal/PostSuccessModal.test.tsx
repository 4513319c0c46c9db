import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { Text } from '@/components/Text/Text';
import { postInstantDateSucceeded } from '@/features/meetUp/instantDates/actions';
import { postMeetUpSucceeded, resetMeetUpPost } from '@/features/meetUpPost/actions';
import { testStore } from '@/store/testStore';

import { PostSuccessModal } from './PostSuccessModal';

async function open(beside?: ReactNode) {
  const { store, actionTypes } = testStore([]);
  const tell = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  await render(
    <Provider store={store}>
      <PostSuccessModal />
      {beside}
    </Provider>,
  );
  return { store, actionTypes, tell };
}

it('is covered by nothing that comes unasked', async () => {
  const { tell } = await open(
    <OneAtATime>
      <FadeModal name="offer" isVisible>
        <Text>An offer</Text>
      </FadeModal>
    </OneAtATime>,
  );
  expect(screen.getByText('An offer')).toBeTruthy();
  await tell(postMeetUpSucceeded());
  await waitFor(() => expect(screen.queryByText('An offer')).toBeNull());
  await fireEvent.press(screen.getByTestId('CloseButton'));
  await waitFor(() => expect(screen.getByText('An offer')).toBeTruthy());
});

it('tells of each success once, whatever becomes of its form, and then has board and points looked at', async () => {
  const { store, actionTypes, tell } = await open();
  await tell(postMeetUpSucceeded());
  // As the form does when it closes.
  await tell(resetMeetUpPost());
  await tell(postInstantDateSucceeded());
  expect(screen.getAllByText('Recruitment has been completed')).toHaveLength(2);
  expect(store.getState().meetUpReducer.instantDates.postInstantDateSucceeded).toBeFalsy();
  await fireEvent.press(screen.getByTestId('CloseButton'));
  expect(actionTypes().at(-1)).toBe('SetIsNeedCheckLackOfPoints');
  // Nobody has brought the offer to the board yet.
  expect(actionTypes()).toContain('FetchInstantDateMeRequested');
  // The next one tells of itself alone.
  await tell(postInstantDateSucceeded());
  expect(screen.getAllByText('Recruitment has been completed')).toHaveLength(1);
});
