import type { attribution as Attribution } from './attribution';

const mockSettings = { ADJUST_KEY: '' };
jest.mock('../settings/settings', () => ({ settings: mockSettings }));
const mockAdjust = {
  initSdk: jest.fn(),
  trackEvent: jest.fn(),
  getAdid: jest.fn(),
  getAttribution: jest.fn(),
};
jest.mock('react-native-adjust', () => ({
  Adjust: mockAdjust,
  AdjustConfig: class {
    setLogLevel() {}
  },
  AdjustEvent: class {
    parameters: Record<string, string> = {};
    token: string;
    constructor(token: string) {
      this.token = token;
    }
    addCallbackParameter(name: string, value: string) {
      this.parameters[name] = value;
    }
  },
}));

function begin(key: string) {
  mockSettings.ADJUST_KEY = key;
  let attribution!: typeof Attribution;
  jest.isolateModules(() => {
    ({ attribution } = require('./attribution') as { attribution: typeof Attribution });
  });
  attribution.start();
  return attribution;
}
const unknown = { trackerToken: '', trackerName: '', networkName: '' };

it('answers at once and sends nothing without a key', async () => {
  const attribution = begin('');
  attribution.event('abc123');
  await expect(attribution.attributionId()).resolves.toBe('');
  await expect(attribution.details()).resolves.toEqual(unknown);
  for (const call of Object.values(mockAdjust)) expect(call).not.toHaveBeenCalled();
});

it('tells what the service knows, and sends events with their parameters', async () => {
  mockAdjust.getAdid.mockImplementation((answer: (id: string) => void) => answer('device-1'));
  mockAdjust.getAttribution.mockImplementation((answer: (known: object) => void) =>
    answer({ trackerToken: 't1', network: 'Friends' }),
  );
  const attribution = begin('key');
  attribution.event('abc123', { user_id: '7' });
  expect(mockAdjust.trackEvent).toHaveBeenCalledWith({ token: 'abc123', parameters: { user_id: '7' } });
  await expect(attribution.attributionId()).resolves.toBe('device-1');
  await expect(attribution.details()).resolves.toEqual({
    ...unknown,
    trackerToken: 't1',
    networkName: 'Friends',
  });
});

it('doesn’t keep a registration waiting for a service that never answers', async () => {
  jest.useFakeTimers();
  mockAdjust.getAdid.mockImplementation(() => undefined);
  const id = begin('key').attributionId();
  jest.advanceTimersByTime(300);
  await expect(id).resolves.toBe('');
  jest.useRealTimers();
});
