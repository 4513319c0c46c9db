/*
 * Plays the invitation through as a member would, with the real store and a prompt whose
 * visibility comes from it. One group of cases declines or skips and follows the way on to the
 * profile; the other types codes and looks at what is sent. Time is faked, so each case says when
 * the fading is over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { showFriendInvitation } from '@/features/friendInvitation/actions';
import { showSelector } from '@/features/friendInvitation/selectors';
import { marketing } from '@/platform/marketing/marketing';
import { useAppSelector } from '@/store/hooks';
import { testStore } from '@/store/testStore';

import { FriendInvitation } from './FriendInvitation';

/**
 * Visibility is read from the store, so a dispatched hide really closes the modal and sets off
 * what follows.
 */
const Prompt = () => <FriendInvitation visible={useAppSelector(showSelector)} />;

async function prompted() {
  const service = testStore([]);
  await render(
    <Provider store={service.store}>
      <Prompt />
    </Provider>,
  );
  // Shown only after the first render, so the modal goes from hidden to visible.
  await act(async () => void service.store.dispatch(showFriendInvitation()));
  return service;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const passTime = () => act(async () => jest.advanceTimersByTime(1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['declined', ['No, I wasn’t invited']],
  ['skipped', ['Yes, I have a code', 'Skip']],
])('once %s and gone, leads on to the profile', async (_, names) => {
  // `spyOn` returns the existing spy on the second row, so the calls of the first have to be
  // cleared.
  const seen = jest.spyOn(marketing, 'view').mockClear();
  const { store, actionTypes } = await prompted();
  for (const name of names) await press(name);
  // The next step must wait until the modal is gone; right after the press it is not yet asked
  // for.
  expect(actionTypes()).not.toContain('UpdateInitializeProfileStepRequest');
  await passTime();
  expect(actionTypes().slice(-2)).toEqual(['HideFriendInvitation', 'UpdateInitializeProfileStepRequest']);
  expect(store.getState().profileRegistration).toMatchObject({
    pendingStep: 1,
    isProfileRegistrationStepActive: true,
  });
  // One press stays on the question and gives one view; two presses pass the code input as well
  // and give both.
  expect(seen.mock.calls.map(([view]) => view)).toEqual(
    ['friend_invite_terminal', 'friend_invite_input'].slice(0, names.length),
  );
});

// Seven and nine characters fail, as do eight spaces. The fifth code loses a plain space in front
// and a wide one behind; the sixth keeps its inner space.
it.each([
  ['', false],
  ['ABCD123', false],
  ['ABCD12345', false],
  ['        ', false],
  [' ABCD1234　', 'ABCD1234'],
  ['AB D1234', 'AB D1234'],
])('of the code "%s" sends %s', async (typed, sent) => {
  const { store, actionTypes } = await prompted();
  // The spy is in place before the code input mounts, because that component picks up
  // `store.dispatch` when it renders.
  const dispatched = jest.spyOn(store, 'dispatch');
  await press('Yes, I have a code');
  if (typed) await fireEvent.changeText(screen.getByPlaceholderText('Invitation code'), typed);
  await passTime();
  await press('Send');
  await passTime();
  if (!sent) {
    expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
    expect(actionTypes()).not.toContain('AcceptFriendInvitationRequest');
    return;
  }
  expect(dispatched).toHaveBeenCalledWith(expect.objectContaining({ invitationCode: sent }));
  // While the answer is awaited, a further press could only spoil it.
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
});
