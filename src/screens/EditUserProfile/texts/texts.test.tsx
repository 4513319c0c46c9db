/*
 * Renders the nickname, tweet and introduction editors against a test store and checks when a text
 * can be saved, which text an editor opens with and what survives a refetch, a refusal or an
 * unmount. `open` does the work of the navigator: it catches the header options that an editor
 * sets and renders the header's button above it. Most cases dispatch the actions of the profile
 * feature by hand; one runs the real saga with a reply that is held back.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import {
  changeAnswered,
  changeUnseen,
  fetchMyProfileSuccess,
  requestFailed,
  updateProfile,
  updateProfileSuccess,
} from '@/features/editProfile/actions';
import { parseMyProfileResponse } from '@/features/editProfile/api';
import { EditProfileSaga } from '@/features/editProfile/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';
import { ownProfileReply, reviewedText } from '@/testing/ownProfile';

import { EditIntroduction } from './EditIntroduction';
import { EditNickname } from './EditNickname';
import { EditTweet } from './EditTweet';
import { anyBut } from './useExampleMember';

jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
// Only the two hooks that would need a navigator are replaced; the rest of the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: jest.fn(),
  // The introduction asks for this through `useExampleMember`, which gives up a wanted example
  // when the screen isn't focused.
  useIsFocused: () => true,
}));

/**
 * Lays the given fields over the standard reply and sends it through the real parser, so the
 * fields carry the names of the service, such as `was_accepted`.
 */
const profileWith = (fields: object) =>
  fetchMyProfileSuccess(
    parseMyProfileResponse({
      data: { ...ownProfileReply, profile: { ...ownProfileReply.profile, ...fields } },
    }),
  );

/** The editor below its header, whose button it sets. */
async function open(Editor: () => ReactNode, profile?: object, { store } = testStore([])) {
  // Without a profile, the store stays as the caller left it. Each call that passes no service
  // gets a new store, since the default is evaluated per call.
  if (profile) store.dispatch(profileWith(profile));
  const Screen = () => {
    const [options, setOptions] = useState<{ headerRight?: () => ReactNode }>({});
    // Kept in state so that it is the same object at each render. A new one would start again any
    // effect that depends on the navigation, and setting options there would render without end.
    const [navigation] = useState({ setOptions });
    // Set while `Screen` renders, and so before the editor below it asks for the navigation.
    jest.mocked(useNavigation).mockReturnValue(navigation);
    return (
      <Provider store={store}>
        {options.headerRight?.()}
        <Editor />
      </Provider>
    );
  };
  await render(<Screen />);
  return store;
}

/**
 * Throws where there is no save button, so `false` means a button that is there but disabled.
 */
const canSave = () => !screen.getByRole('button', { name: 'Save' }).props.accessibilityState?.disabled;
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

// The limits are 2 and 12, counted in UTF-16 units: a flower takes two, so six of them make
// exactly 12, and the exclamation mark makes 13. Two spaces are enough for the minimum.
it.each([
  ['A', false],
  ['Ao', true],
  ['Aoi', false], // as it was
  ['  ', true],
  ['🌸🌸🌸🌸🌸🌸', true],
  ['🌸🌸🌸🌸🌸🌸!', false],
])('a nickname "%s" can be saved: %s', async (name, isSavable) => {
  await open(EditNickname, { name: 'Aoi' });
  await type('Nickname', name);
  expect(canSave()).toBe(isSavable);
});

it('a tweet opens as it was last accepted, and stays while a newer one is under review', async () => {
  await open(EditTweet, { tweet: { ...reviewedText('New', 'pending'), was_accepted: 'Old' } });
  expect(screen.getByDisplayValue('Old')).toBeTruthy();
  await type('What are you up to?', 'Newest');
  expect(canSave()).toBe(false);
});

it.each([
  ['Nickname', EditNickname],
  ['What are you up to?', EditTweet],
  ['About me', EditIntroduction],
])('"%s" can’t be overwritten before it is known', async (label, Editor) => {
  const store = await open(Editor);
  // The request fails before any profile came, so there must be neither a field nor a save button.
  await act(() => store.dispatch(requestFailed()));
  expect(screen.queryByLabelText(label)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  // Finding a button without a name works only while there is exactly one; a second would make the
  // query throw.
  await act(() => fireEvent.press(screen.getByRole('button')));
  await act(() => store.dispatch(profileWith({})));
  expect(screen.getByLabelText(label)).toBeTruthy();
});

it('a profile that is fetched anew fills the field, but never over what was typed', async () => {
  const store = await open(EditNickname, { name: 'Ao' });
  await act(() => store.dispatch(profileWith({ name: 'Aoi' })));
  expect(screen.getByDisplayValue('Aoi')).toBeTruthy();
  // From here on the field differs from what it opened with, and the next profile must leave it
  // alone.
  await type('Nickname', 'Mio');
  await act(() => store.dispatch(profileWith({ name: 'Rin' })));
  expect(screen.getByDisplayValue('Mio')).toBeTruthy();
});

it('begins with the latest change, and asks for it if it didn’t come', async () => {
  const service = testStore([]);
  const { store, actionTypes } = service;
  store.dispatch(profileWith({ comment: reviewedText('Old') }));
  // Leaves a change that was answered while the profile in the store still says "Old". Opening the
  // editor now has to fetch first instead of offering the outdated text.
  [updateProfile('comment', 'New'), changeAnswered(), changeUnseen()].forEach(store.dispatch);
  await open(EditIntroduction, undefined, service);
  expect(screen.queryByLabelText('About me')).toBeNull();
  expect(actionTypes().at(-1)).toBe('EditProfileFetchMyProfileRequested');
  await act(() => store.dispatch(profileWith({ comment: reviewedText('New') })));
  expect(screen.getByDisplayValue('New')).toBeTruthy();
  // Its own save takes nothing away that is still being written.
  const refused = [updateProfile('comment', 'Newer'), changeAnswered(), requestFailed()];
  // The same kind of uncertainty, but with the editor already open: here the field has to stay,
  // even though the fetch fails.
  await act(() => refused.forEach(store.dispatch));
  expect(screen.getByLabelText('About me')).toBeTruthy();
});

it.each([
  ['saved', 'Rin', { result: true, message: '' }],
  ['refused', 'Mio', { result: false, message: 'Not this one' }],
])('a text on its way as the lock took its editor, then %s, leaves "%s"', async (_, left, body) => {
  // The promise runs its callback at once, so `answer` is already the real resolver when the next
  // line is reached. The reply then stays open until the test calls it.
  let answer = () => {};
  const reply = new Promise<{ body: object }>((resolve) => (answer = () => resolve({ body })));
  const service = testStore([EditProfileSaga], { 'POST /v1/users/me/profile/update': reply });
  service.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  await open(EditNickname, { name: 'Aoi' }, service);
  await type('Nickname', 'Mio');
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // The editor goes before the answer comes, so the outcome can't be kept in the component.
  // Reopened after a success, it shows the fetched "Rin"; after a refusal, the typed "Mio" comes
  // back.
  await screen.unmount();
  answer();
  await service.settle();
  // It may have been changed elsewhere since.
  await open(EditNickname, { name: 'Rin' }, service);
  expect(screen.getByDisplayValue(left)).toBeTruthy();
});

it('the success of another change closes no editor', async () => {
  const store = await open(EditNickname, { name: 'Aoi' });
  // Nothing was sent from this editor, so the success can't be its own.
  await act(() => store.dispatch(updateProfileSuccess()));
  expect(screen.queryByText('Saved')).toBeNull();
});

// In the third case, 0.4 of 3 gives place 1, which was the last one, so 2 follows. In the fourth,
// 0.9 of 3 gives 2 again, and the step beyond the end wraps to 0. A single example may repeat.
it.each([
  [undefined, 1, 0.9, 0],
  [0, 1, 0.9, 0],
  [1, 3, 0.4, 2],
  [2, 3, 0.9, 0],
])('after example %s of %i another one follows', (last, count, chance, next) => {
  expect(anyBut(last, count, chance)).toBe(next);
});
