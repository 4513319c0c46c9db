import { act, render } from '@testing-library/react-native';

import { App } from './App';
import type { Start } from './start';

const mockStarts = new Set<Start>();
jest.mock('./start', () => ({ begin: async () => ({}) }));
jest.mock('./NavigatorWithCodePush', () => ({
  NavigatorWithCodePush: ({ start }: { start: Start }) => {
    mockStarts.add(start);
    return null;
  },
}));
jest.mock('./MemberSockets', () => ({ MemberSockets: () => null }));
jest.mock('@/store/store', () => ({
  store: jest.requireActual<typeof import('@/store/testStore')>('@/store/testStore').testStore([]).store,
  startWorkflows: async () => undefined,
  persistor: { complete: async () => undefined },
}));

it('starts anew in each window that the phone gives it', async () => {
  for (const window of [1, 2]) {
    const { unmount } = await render(<App />);
    await act(async () => undefined);
    expect(mockStarts.size).toBe(window);
    await unmount();
  }
});
