/** A photo waits until it is known what it costs; until then the member may leave, or the line may fail. */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Gender } from '@/api/gender';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { imagePicker } from '@/platform/imagePicker/imagePicker';
import { inRoom, payer, writtenBefore } from '@/testing/chatInput';
import { inOrder, later, notSent, pages, posts, silence, stored } from '@/testing/chatRoom';
import { resetStore } from '@/workflow/resetStore';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/imagePicker/imagePicker', () => ({ imagePicker: { openPicker: jest.fn() } }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

async function pickPhoto() {
  jest.mocked(imagePicker.openPicker).mockResolvedValue({ mime: 'image/jpeg', data: 'AAAA' } as PickedImage);
  await fireEvent.press(screen.getByTestId('ImagePickerButton'));
}

it('sends a photo at once, though it isn’t known yet whether the words before it have arrived', async () => {
  const { send, sent, settle } = await inRoom(
    { gender: Gender.Woman, ageConfirmedAt: '2026-01-01' },
    {},
    { [pages]: inOrder(writtenBefore, silence), [posts]: inOrder(silence, stored(7)) },
  );
  await send('Hello');
  await fireEvent.press(screen.getByTestId('AttachButton'));
  await pickPhoto();
  await act(settle);
  expect(sent()).toHaveLength(2);
});

it.each([
  ['leaves', () => screen.unmount()],
  ['picks another one', pickPhoto],
])('tells a man who %s before the price of his photo is known that it wasn’t sent', async (_, goOn) => {
  const { sent, settle } = await inRoom(payer, {}, { [pages]: later().answer });
  await fireEvent.press(screen.getByTestId('AttachButton'));
  await pickPhoto();
  expect(showAlert).not.toHaveBeenCalled();
  await goOn();
  await settle();
  expect(jest.mocked(showAlert).mock.calls).toEqual([[notSent, t('chat.alert.notSent.DroppedPhoto')]]);
  expect(sent()).toEqual([]);
});

it('tells nobody of a photo after the sign-out', async () => {
  const { store, settle } = await inRoom(payer, {}, { [pages]: later().answer });
  await fireEvent.press(screen.getByTestId('AttachButton'));
  await pickPhoto();
  await act(async () => void store.dispatch(resetStore()));
  store.dispatch(changeStatusRequested(PasscodeStatus.Unset));
  await act(settle);
  await screen.unmount();
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
});

it('tells a man whose photo waited for a room that can’t be had that it wasn’t sent', async () => {
  const { sent, settle } = await inRoom(payer, {}, { [pages]: inOrder(silence, silence, writtenBefore) });
  await fireEvent.press(screen.getByTestId('AttachButton'));
  await pickPhoto();
  await act(settle);
  expect(jest.mocked(showAlert).mock.calls).toContainEqual([notSent, t('chat.alert.notSent.DroppedPhoto')]);
  expect(sent()).toEqual([]);
});

it('tells a man whose room was closed while he picked a photo that it wasn’t sent', async () => {
  const { sent, settle } = await inRoom(payer, {}, { [pages]: silence });
  jest.mocked(showAlert).mockClear();
  let pick = (_: PickedImage) => {};
  jest.mocked(imagePicker.openPicker).mockReturnValue(new Promise((resolve) => (pick = resolve)));
  await fireEvent.press(screen.getByTestId('AttachButton'));
  await fireEvent.press(screen.getByTestId('ImagePickerButton'));
  await screen.unmount();
  pick({ mime: 'image/jpeg', data: 'AAAA' } as PickedImage);
  await settle();
  expect(jest.mocked(showAlert).mock.calls).toEqual([[notSent, t('chat.alert.notSent.DroppedPhoto')]]);
  expect(sent()).toEqual([]);
});
