import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { routeParamsSelector } from '@/features/violations/selectors';
import type { ScreenProps } from '@/routes/params';
import { testStore } from '@/store/testStore';

import { Violations } from './Violations';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

it('leads back to whom the latest report is about, though one about somebody else was begun before', async () => {
  const { store } = testStore([]);
  const about = (userId: number, name: string) => (
    <Provider store={store}>
      <Violations {...({ route: { params: { userId, name } } } as ScreenProps<'Violations'>)} />
    </Provider>
  );
  const { rerender } = await render(about(1, 'Ken'));
  await rerender(about(2, 'Ren'));
  expect(routeParamsSelector(store.getState())?.name).toBe('Ren');
});
