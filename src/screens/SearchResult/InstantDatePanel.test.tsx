import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RowsAreRead } from '@/components/List/steady';
import {
  fetchInstantDateBaseInfoFailed,
  fetchInstantDateBaseInfoSucceeded,
} from '@/features/meetUp/instantDates/actions';
import { testStore } from '@/store/testStore';

import { InstantDatePanel } from './InstantDatePanel';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

it('keeps its room while members are read, but no switches that do nothing at the next visit', async () => {
  const { store } = testStore([]);
  const view = (areRead: boolean) => (
    <Provider store={store}>
      <RowsAreRead value={areRead}>
        <InstantDatePanel />
      </RowsAreRead>
    </Provider>
  );
  const switches = () => screen.queryAllByRole('switch', { includeHiddenElements: true });
  await render(view(true));
  await act(() => store.dispatch(fetchInstantDateBaseInfoFailed()));
  expect(switches()).toHaveLength(2);
  await screen.rerender(view(false));
  expect(switches()).toHaveLength(0);
  await act(() => store.dispatch(fetchInstantDateBaseInfoSucceeded({ enabled: true, count: 1 })));
  expect(switches()).toHaveLength(2);
});
