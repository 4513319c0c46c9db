/*
 * Presses each link of a drawn text and checks which addresses reach the opener, which is mocked
 * so that nothing really opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openContentLink } from '@/routes/openContentLink';

import { LinkedText } from './LinkedText';

jest.mock('@/routes/openContentLink', () => ({ openContentLink: jest.fn() }));

it('opens the links of a text, and leaves the rest of it as it was written', async () => {
  const text = 'See quorel://likes or me@quorel.example.\n//quorel.example/a is new';
  await render(<LinkedText accessFrom="notifications">{text}</LinkedText>);
  // The pieces must join up to the whole text again, with nothing lost or doubled at the cuts.
  expect(screen.getByText(text)).toBeOnTheScreen();
  const links = screen.getAllByRole('link');
  // One press after the other, so the calls come in the order of the text.
  for (const link of links) await fireEvent.press(link);
  expect(jest.mocked(openContentLink).mock.calls).toEqual([
    ['quorel://likes', 'notifications'],
    ['mailto:me@quorel.example', 'notifications'],
    ['https://quorel.example/a', 'notifications'],
  ]);
});
