/*
 * Draws the button once for each row of a table, and checks which number it shows and whether a
 * press gets through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LikeButton } from './LikeButton';

it.each([
  ['a single like', { rate: 1 }, undefined, 1],
  ['several likes at once', { rate: 3 }, '3', 1],
  ['a like with a message', { rate: 3, withMessage: true }, undefined, 1],
  ['a like on its way', { rate: 2, loading: true }, '2', 0],
  ['no like', { disabled: true }, undefined, 0],
])('offers %s', async (_, props, rate, presses) => {
  const onPress = jest.fn();
  await render(<LikeButton {...props} onPress={onPress} />);
  // The rate is drawn as a number, hence toString; without a balloon the query gives null, and the
  // chain ends in undefined as the rows expect.
  expect(screen.queryByText(/\d/)?.props.children?.toString()).toBe(rate);
  await fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
