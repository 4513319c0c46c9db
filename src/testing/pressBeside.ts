import { fireEvent, screen } from '@testing-library/react-native';

/** A tap beside the card or sheet that is open. */
export const pressBeside = () => fireEvent.press(screen.getByTestId('Backdrop'));
