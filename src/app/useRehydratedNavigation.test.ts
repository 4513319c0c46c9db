import { renderHook, waitFor } from '@testing-library/react-native';

import { takeLaunchLink } from '@/platform/links/links';

import { PERSISTENCE_KEY, storeNavigationState, useRehydratedNavigation } from './useRehydratedNavigation';

const mockKept = new Map<string, string>();
jest.mock('@/platform/storage/storage', () => ({
  storage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
    removeItem: async (key: string) => void mockKept.delete(key),
  },
}));
jest.mock('@/platform/links/links', () => ({ takeLaunchLink: jest.fn() }));
jest.mock('@/features/migration/migrate', () => ({ isNeedToMigrate: () => false }));

const at = (name: string, params?: object) => ({
  index: 0,
  routes: [{ name: 'MainStack', state: { index: 1, routes: [{ name: 'Home' }, { name, params }] } }],
});

async function restart(launchLink: string | null = null) {
  jest.mocked(takeLaunchLink).mockResolvedValue(launchLink);
  const { result } = await renderHook(() => useRehydratedNavigation());
  await waitFor(() => expect(result.current.isReady).toBe(true));
  return result.current;
}

it('brings back a screen that nobody may skip, unless a link started the client', async () => {
  storeNavigationState(at('ForceRecommendTop'));
  expect((await restart()).initialState).toEqual(at('ForceRecommendTop'));
  expect(await restart('quorel://dashboard')).toEqual({ isReady: true, launchLink: 'quorel://dashboard' });
});

it('keeps nothing of any other screen, whose parameters may hold a login or a partner', async () => {
  storeNavigationState(at('ForceRecommendTop'));
  storeNavigationState(at('WebPage', { url: 'https://quorel.example/?auth_token=T' }));
  expect(mockKept.size).toBe(0);
  expect((await restart()).initialState).toBeUndefined();
});

it.each(['{', 'null', '{"routes":[]}', JSON.stringify(at('Chat'))])(
  'starts afresh from %s',
  async (stored) => {
    mockKept.set(PERSISTENCE_KEY, stored);
    expect((await restart()).initialState).toBeUndefined();
  },
);
