import { act, render } from '@testing-library/react-native';
import * as React from 'react';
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
  jest.doMock('react', () => React); // Hooks work only with the one that draws.
  jest.isolateModules(() => {
    module = require('./ads') as typeof import('./ads');
  });
  module.ads.start();
  return module;
}
const noOp = () => undefined;
const keys = {
  APPLOVEMAX_SDK_KEY: 'key',
  APPLOVEMAX_UNIT_ID_IOS: 'unit of ios',
  APPLOVEMAX_UNIT_ID_ANDROID: 'unit of android',
};

it('draws nothing and starts nothing without a key', async () => {
  const { ads, AdBanner } = begin({});
  expect(ads.isAvailable).toBe(false);
  expect(AdBanner({ onLoaded: noOp, onFailed: noOp })).toBeNull();
  await expect(ads.bannerHeight(320)).resolves.toBeUndefined();
  expect(mockInitialize).not.toHaveBeenCalled();
});

it('shows the banner of its own system once the service has started, and not before', async () => {
  let started = () => {};
  mockInitialize.mockReturnValueOnce(new Promise<void>((resolve) => (started = resolve)));
  const { AdBanner } = begin(keys);
  const { getByTestId, queryByTestId } = await render(<AdBanner onLoaded={noOp} onFailed={noOp} />);
  expect(queryByTestId(/unit/)).toBeNull();
  await act(async () => started());
  expect(getByTestId(`unit of ${Platform.OS}`)).toBeTruthy();
});

it('disturbs nobody when the service fails', async () => {
  const { ads, AdBanner } = begin(keys);
  const { queryByTestId } = await render(<AdBanner onLoaded={noOp} onFailed={noOp} />);
  expect(queryByTestId(/unit/)).toBeNull();
  mockHeight.mockResolvedValueOnce(50.6);
  await expect(ads.bannerHeight(320)).resolves.toBe(50);
  mockHeight.mockRejectedValueOnce(new Error('Not ready'));
  await expect(ads.bannerHeight(320)).resolves.toBeUndefined();
});
