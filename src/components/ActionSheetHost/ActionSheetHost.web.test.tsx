/*
 * Opens sheets through `showActionSheet` and checks the order drawn, the first focus and the index
 * reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { showActionSheet } from '@/platform/actionSheet/actionSheet';

import { ActionSheetHost } from './ActionSheetHost';

it('tells the place of the choice in the caller’s own order, and nothing for a press beside it', async () => {
  render(<ActionSheetHost />);
  const onSelect = jest.fn();
  const show = () =>
    act(async () =>
      showActionSheet(
        { title: 'Photo', options: ['Cancel', 'Album', 'Camera'], cancelButtonIndex: 0 },
        onSelect,
      ),
    );
  await show();
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual([
    'Album',
    'Camera',
    'Cancel',
  ]);
  expect(document.activeElement?.textContent).toBe('Album');
  // The clock now reads one second later, so the backdrop is clicked as if the sheet had been open
  // that long.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  fireEvent.click(screen.getByTestId('Backdrop'));
  expect(screen.queryByText('Photo')).toBeNull();
  expect(onSelect).not.toHaveBeenCalled();

  for (const name of ['Camera', 'Cancel']) {
    await show();
    fireEvent.click(screen.getByRole('button', { name }));
  }
  // Camera is drawn second but stands third in the caller's list, hence 2; Cancel is drawn last
  // and reports 0.
  expect(onSelect.mock.calls).toEqual([[2], [0]]);
});
