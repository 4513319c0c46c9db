import { fireEvent, screen } from '@testing-library/react-native';

/** A tap beside the card or sheet that is open. It counts only once a member can have seen what has opened. */
export async function pressBeside(): Promise<void> {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await fireEvent.press(screen.getByTestId('Backdrop'));
  clock.mockRestore();
}
