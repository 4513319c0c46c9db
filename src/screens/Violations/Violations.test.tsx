import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { routeParamsSelector } from '@/features/violations/selectors';
import type { ScreenProps } from '@/routes/params';
import { testStore } from '@/store/testStore';

import { Violations } from './Violations';
import { ViolationsSubmission } from './ViolationsSubmission';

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

it('takes no further words while the report is on its way, since they would be gone once it has arrived', async () => {
  const { store } = testStore([]);
  const params = { userId: 1, violationId: 4 };
  await render(
    <Provider store={store}>
      <ViolationsSubmission {...({ route: { params } } as ScreenProps<'ViolationsSubmission'>)} />
    </Provider>,
  );
  await fireEvent.changeText(screen.getByTestId('ReasonInput'), 'He asked me for money.');
  expect(screen.queryByTestId('DarkIndicator')).toBeNull();
  await fireEvent.press(screen.getByTestId('SubmitButton'));
  expect(screen.getByTestId('DarkIndicator')).toBeOnTheScreen();
});
