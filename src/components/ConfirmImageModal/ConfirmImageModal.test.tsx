/*
 * Covers the viewer with and without leave to save, with the action sheet and the photo library
 * mocked so that no system dialog is needed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { savePicture } from '@/platform/mediaLibrary/mediaLibrary';

import { ConfirmImageModal } from './ConfirmImageModal';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@/platform/mediaLibrary/mediaLibrary', () => ({ savePicture: jest.fn() }));

const address = 'https://quorel.example/photo';
const viewer = (canSave: boolean, close = () => {}) => (
  <ConfirmImageModal visible imageSource={address} canSave={canSave} onClose={close} />
);

it('confirms a picture that was saved, and says nothing of one that was not', async () => {
  // Plays a member who picks the first option, "Save image", as soon as the sheet opens.
  jest.mocked(showActionSheet).mockImplementation(({ options }, select) => {
    expect(options).toEqual(['Save image', 'Cancel']);
    select(0);
  });
  // The first save reports failure and the second success, so of the two presses below only the
  // second may bring up the confirmation.
  jest.mocked(savePicture).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await render(viewer(true));
  await fireEvent.press(screen.getByLabelText('Menu'));
  expect(screen.queryByText('Saved')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Menu'));
  // The confirmation follows an awaited save, so the test waits for it to appear.
  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(savePicture).toHaveBeenCalledWith(address);
});

it('only shows a picture that may not be saved', async () => {
  const close = jest.fn();
  await render(viewer(false, close));
  // Without leave to save the menu is missing altogether, not merely disabled.
  expect(screen.queryByLabelText('Menu')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
});
