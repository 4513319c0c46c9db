/*
 * Checks that a part whose first load fails still appears, without an error reaching the screen.
 */
import { render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';

import { lazyPart } from './lazyPart';

it('comes once the line is back', async () => {
  // Only the first call fails; later ones use the implementation given to `jest.fn`.
  const load = jest.fn(async () => () => <Text>here</Text>).mockRejectedValueOnce(new Error('Offline'));
  const Part = lazyPart(load);
  await render(
    <Suspense fallback={null}>
      <Part />
    </Suspense>,
  );
  expect(await screen.findByText('here', {}, { timeout: 3000 })).toBeTruthy();
});
