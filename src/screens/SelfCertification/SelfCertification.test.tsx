import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { uploadProfileImage } from '@/features/editProfile/actions';
import { ownPicture } from '@/testing/ownProfile';
import { done, own, profile, signedIn } from '@/testing/profileEditor';

import { SelfCertification } from './SelfCertification';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ getParent: () => undefined }),
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/marketing/marketing', () => ({ marketing: { identify: jest.fn() } }));

it.each([
  ['until she asks again', () => fireEvent.press(screen.getByText('Try again'))],
  [
    'until she comes back',
    async (open: () => Promise<unknown>) => {
      await screen.unmount();
      await open();
    },
  ],
])('asks for no second photo while nobody has seen what became of the first one, %s', async (_, goOn) => {
  const failure = { status: 503, body: {} };
  const waiting = ownPicture(0, { approvable_status: 'pending' });
  const answers = [profile(), failure, failure];
  const { store, settle } = await signedIn({
    [own]: () => answers.shift() ?? profile({}, { profile_raw_images: [waiting] }),
    'POST /v1/users/me/profile/images/create': done,
  });
  const open = () =>
    render(
      <Provider store={store}>
        <SelfCertification />
      </Provider>,
    );
  await open();
  await act(async () => void store.dispatch(uploadProfileImage('data:', undefined, '', true)));
  await act(settle);
  screen.getByText('Try again');
  await goOn(open);
  await act(settle);
  screen.getByText('We’re checking your identity');
});
