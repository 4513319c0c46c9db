import { PERSISTENCE_KEY, storedNavigationState, storeNavigationState } from './navigationState';

const mockKept = new Map<string, string>();
jest.mock('@/platform/storage/storage', () => ({
  storage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
    removeItem: async (key: string) => void mockKept.delete(key),
  },
}));

const at = (name: string, params?: object) => ({
  index: 0,
  routes: [{ name: 'MainStack', state: { index: 1, routes: [{ name: 'Home' }, { name, params }] } }],
});

it('brings back a screen that nobody may skip', async () => {
  storeNavigationState(at('ForceRecommendTop'));
  expect(await storedNavigationState()).toEqual(at('ForceRecommendTop'));
});

it('keeps nothing of any other screen, whose parameters may hold a login or a partner', async () => {
  storeNavigationState(at('ForceRecommendTop'));
  storeNavigationState(at('WebPage', { url: 'https://quorel.example/?auth_token=T' }));
  expect(mockKept.size).toBe(0);
  expect(await storedNavigationState()).toBeUndefined();
});

it.each(['null', '{"routes":[]}', JSON.stringify(at('Chat'))])('starts afresh from %s', async (stored) => {
  mockKept.set(PERSISTENCE_KEY, stored);
  expect(await storedNavigationState()).toBeUndefined();
});
