import { render } from '@testing-library/react-native';
import { Platform, View } from 'react-native';

const mockSettings = { APPLOVEMAX_SDK_KEY: '', APPLOVEMAX_UNIT_ID_IOS: '', APPLOVEMAX_UNIT_ID_ANDROID: '' };
jest.mock('../settings/settings', () => ({ settings: mockSettings }));
const mockInitialize = jest.fn().mockRejectedValue(new Error('No network'));
const mockHeight = jest.fn();
const MockView = View;
jest.mock('react-native-applovin-max', () => ({
  AppLovinMAX: { initialize: mockInitialize },
  AdFormat: { BANNER: 'BANNER' },
  BannerAd: { getAdaptiveHeightForWidth: mockHeight },
  AdView: ({ adUnitId }: { adUnitId: string }) => <MockView testID={adUnitId} />,
}));

function begin(settings: Partial<typeof mockSettings>) {
  Object.assign(mockSettings, settings);
  let module!: typeof import('./ads');
  jest.isolateModules(() => {
    module = require('./ads') as typeof import('./ads');
  });
  module.ads.start();
  return module;
}
const noOp = () => undefined;

it('draws nothing and starts nothing without a key', async () => {
  const { ads, AdBanner } = begin({});
  expect(ads.isAvailable).toBe(false);
  expect(AdBanner({ onLoaded: noOp, onFailed: noOp })).toBeNull();
  await expect(ads.bannerHeight(320)).resolves.toBeUndefined();
  expect(mockInitialize).not.toHaveBeenCalled();
});

it('shows the banner of its own system; a service that fails disturbs nobody', async () => {
  const { ads, AdBanner } = begin({
    APPLOVEMAX_SDK_KEY: 'key',
    APPLOVEMAX_UNIT_ID_IOS: 'unit of ios',
    APPLOVEMAX_UNIT_ID_ANDROID: 'unit of android',
  });
  const { getByTestId } = await render(<>{AdBanner({ onLoaded: noOp, onFailed: noOp })}</>);
  expect(getByTestId(`unit of ${Platform.OS}`)).toBeTruthy();
  mockHeight.mockResolvedValueOnce(50.6);
  await expect(ads.bannerHeight(320)).resolves.toBe(50);
  mockHeight.mockRejectedValueOnce(new Error('Not ready'));
  await expect(ads.bannerHeight(320)).resolves.toBeUndefined();
});
