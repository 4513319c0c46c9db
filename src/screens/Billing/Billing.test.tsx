import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ActionType } from '@/features/mainUserProfile/actions';
import type { ScreenProps } from '@/routes/params';
import { testStore } from '@/store/testStore';

import { Billing } from './Billing';

jest.mock('@/widgets/WebView/WebView', () => ({ WebView: () => null }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example' }),
}));

it('has the profile asked for until it is there, once a member has left the page on which they buy', async () => {
  const { store, actionTypes } = testStore([]);
  const props = { route: { params: { url: 'https://quorel.example/buy' } } } as ScreenProps<'Billing'>;
  await render(
    <Provider store={store}>
      <Billing {...props} />
    </Provider>,
  );
  await screen.unmount();
  expect(actionTypes()).toContain(ActionType.RefreshMyProfile);
});
