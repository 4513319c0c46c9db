import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { windowLayers } from '@/platform/hosts/windowLayers';

import { GeneralPurposeModal } from './GeneralPurposeModal';

it('is left by the back button as by its cross, and by no tap beside it', async () => {
  const close = jest.fn();
  const texts = { title: 'More members?', description: '10 points', submitLabel: 'Show them' };
  await render(<GeneralPurposeModal visible {...texts} onClose={close} onSubmit={jest.fn()} />);
  await fireEvent.press(screen.getByTestId('Backdrop', { includeHiddenElements: true }));
  expect(close).not.toHaveBeenCalled();
  await act(() => windowLayers.leave());
  expect(close).toHaveBeenCalledTimes(1);
});
