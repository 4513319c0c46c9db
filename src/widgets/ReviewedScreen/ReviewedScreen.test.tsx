import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { ReviewedScreen } from './ReviewedScreen';

let visits = 0;
/** Keeps what it began with, as a form keeps how far it was scrolled. */
function Form() {
  const [visit] = useState(() => (visits += 1));
  return <Text>{`Visit ${visit}`}</Text>;
}

const at = (status: string | null) => (
  <ReviewedScreen
    status={status}
    accepted={{ title: 'Accepted' }}
    waiting={{ title: 'Waiting' }}
    hasFailed={false}
    onRetry={() => {}}
  >
    <Form />
  </ReviewedScreen>
);

it('keeps the form out of sight while the status is asked for, and for no longer', async () => {
  const { rerender } = await render(at(null));
  expect(visits).toBe(0);
  await rerender(at('blanked'));
  screen.getByText('Visit 1');
  await rerender(at(null));
  expect(screen.queryByText('Visit 1')).toBeNull();
  await rerender(at('rejected'));
  screen.getByText('Visit 1');
  await rerender(at('pending'));
  screen.getByText('Waiting');
  await rerender(at(null));
  await rerender(at('rejected'));
  screen.getByText('Visit 2');
});
