import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { visibleSelector } from '@/features/lookAtMe/selectors';
import { underWay } from '@/platform/hosts/underWay';
import { testStore } from '@/store/testStore';

import { LikeForms } from './LikeForms';

const mockCode = Promise.withResolvers<{ default: () => string }>();
jest.mock('@/components/lazyPart', () => ({
  lazyPart: () => jest.requireActual<typeof import('react')>('react').lazy(() => mockCode.promise),
}));

it('says that a form is on its way, and opens it for whoever does nothing else meanwhile', async () => {
  const { store } = testStore([]);
  render(
    <Provider store={store}>
      <LikeForms />
    </Provider>,
  );
  const press = () => act(async () => void store.dispatch(changeLookAtMeFormVisible(7)));
  const standing = () => [underWay.isAny(), visibleSelector(store.getState())];
  await press();
  expect(standing()).toEqual([true, true]);
  const typing = new InputEvent('input', { bubbles: true, inputType: 'insertText' });
  await act(async () => void document.body.dispatchEvent(typing));
  expect(standing()).toEqual([false, false]);

  await press();
  expect(standing()).toEqual([true, true]);
  await act(async () => mockCode.resolve({ default: () => 'The form' }));
  expect(screen.getByText('The form')).toBeTruthy();
  expect(standing()).toEqual([false, true]);
});
