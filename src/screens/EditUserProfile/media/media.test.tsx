/*
 * Checks the media flows from a press to the dispatched action, with the alert, the action sheet
 * and both pickers mocked. A test opens the view or calls sendMovie, answers sheets through
 * choose, and reads the outcome from a spy on the store's dispatch. The mocks are shared by all
 * the tests, so calls recorded earlier have to be cleared where a test counts on none.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchMyProfileSuccess } from '@/features/editProfile/actions';
import { parseMyProfileResponse } from '@/features/editProfile/api';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { showAlert } from '@/platform/alert/alert';
import { imagePicker } from '@/platform/imagePicker/imagePicker';
import { moviePicker } from '@/platform/moviePicker/moviePicker';
import { testStore } from '@/store/testStore';
import { ownPicture, ownProfileReply } from '@/testing/ownProfile';

import { sendMovie } from './sendMovie';
import { SubImageView } from './SubImageView';

// Jest lifts these calls above the imports, so the views already load the mocked modules.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@/platform/imagePicker/imagePicker', () => ({ imagePicker: { openPicker: jest.fn() } }));
jest.mock('@/platform/moviePicker/moviePicker', () => ({ moviePicker: { openLibrary: jest.fn() } }));

const profileWith = (...pictures: object[]) =>
  fetchMyProfileSuccess(parseMyProfileResponse({ data: { ...ownProfileReply, profile_images: pictures } }));

/**
 * Answers the sheet opened last, by finding the entry's index in its options and passing that to
 * the sheet's callback. It throws if no sheet was opened; a text that isn't among the options
 * gives -1, for which chooseAction runs nothing.
 */
const choose = (entry: string) => {
  const [{ options }, onSelect] = jest.mocked(showActionSheet).mock.lastCall!;
  return act(async () => onSelect(options.indexOf(entry)));
};
/**
 * Keeps the actions that would change something on the server and drops the rest, such as the
 * loading of the profile.
 */
const sent = (dispatched: jest.SpyInstance) =>
  dispatched.mock.calls.map(([action]) => action).filter(({ type }) => /Upload|Delete/.test(type));

/**
 * Called without pictures, it leaves the store without a profile, which isn't the same as a
 * profile with no pictures. The spy is set before that first dispatch, so it records the profile
 * action too.
 */
async function openPictures(...pictures: object[]) {
  const { store } = testStore([]);
  const dispatched = jest.spyOn(store, 'dispatch');
  if (pictures.length > 0) store.dispatch(profileWith(...pictures));
  await render(
    <Provider store={store}>
      <SubImageView />
    </Provider>,
  );
  return { store, dispatched };
}

// The target is slot 3, though the tile is called Photo 1.
it('a picked photo replaces the one that was meant, whatever arrives while the album is open', async () => {
  const { store, dispatched } = await openPictures(ownPicture(0), ownPicture(3));
  await fireEvent.press(screen.getByLabelText('Photo 1'));
  await choose('Replace the photo');
  // The add tile has no visible text, so this finds the button of the guide, which leads on to the
  // second sheet.
  await fireEvent.press(screen.getByText('Add'));
  await waitFor(() => expect(showActionSheet).toHaveBeenCalledTimes(2));
  // A new profile arrives before the picker answers and puts slot 2 ahead of slot 3. Looking the
  // target up by position now would replace the wrong picture; the expected slot is still 3.
  jest.mocked(imagePicker.openPicker).mockImplementation(async () => {
    store.dispatch(profileWith(ownPicture(0), ownPicture(2), ownPicture(3)));
    return { mime: 'image/jpeg', data: 'AAAA', path: '', width: 1, height: 1 };
  });
  await choose('Choose from album');
  expect(sent(dispatched)).toMatchObject([{ base64: 'data:image/jpeg;base64,AAAA', targetSortOrder: 3 }]);
});

it('without a main photo no other is taken, and without a profile nothing is sent', async () => {
  // A blanked picture in slot 0 doesn't count as a main photo.
  await openPictures(ownPicture(0, { approvable_status: 'blanked' }));
  await fireEvent.press(screen.getByTestId('AddSubImage'));
  expect(showAlert).toHaveBeenLastCalledWith('Please add your main photo first.');
  await screen.unmount();

  jest.mocked(showAlert).mockClear();
  const { dispatched } = await openPictures();
  await fireEvent.press(screen.getByTestId('AddSubImage'));
  // On a slow line, the second press mustn't begin the loading anew.
  await fireEvent.press(screen.getByTestId('AddSubImage'));
  // An unknown profile must not be taken for one without a main photo, and two presses lead to a
  // single request.
  expect(showAlert).not.toHaveBeenCalled();
  expect(dispatched.mock.calls.map(([{ type }]) => type)).toEqual(['EditProfileFetchMyProfileRequested']);
});

const mib = 1024 * 1024;

// The limits themselves are allowed: exactly 180 MiB and a duration of 10 pass, one byte more or
// 10.5 doesn't. The third movie breaks both limits and expects one complaint, about the size,
// which is checked first.
it.each([
  ['is sent', { size: 180 * mib, duration: 10 }, undefined],
  ['is sent, though nobody knows how long it is', { size: 1 }, undefined],
  ['is too large', { size: 180 * mib + 1, duration: 11 }, /too large/],
  ['is too long', { size: 1, duration: 10.5 }, /too long/],
])('a movie that %s', async (_, movie, complaint) => {
  const { store } = testStore([]);
  const dispatched = jest.spyOn(store, 'dispatch');
  jest.mocked(showAlert).mockClear();
  jest
    .mocked(moviePicker.openLibrary)
    .mockResolvedValue({ mime: 'video/mp4', read: async () => undefined, ...movie });
  // The chosen movieId must come out as replacedId, or nothing may be sent at all.
  await sendMovie('OpenPicker', { movieId: 2 });
  expect(sent(dispatched).map(({ replacedId }) => replacedId)).toEqual(complaint ? [] : [2]);
  const texts = jest.mocked(showAlert).mock.calls.map(([title, message]) => title ?? message);
  expect(texts).toEqual(complaint ? [expect.stringMatching(complaint)] : []);
});
