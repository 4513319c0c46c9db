import type * as Sdk from 'react-native-adjust';

import { settings } from '../settings/settings';
import type { Attribution } from './contract';

/** Registration and the start wait for these answers, so they don't wait for the network. */
const answerLimitMs = 300;

let sdk: typeof Sdk | undefined;

function ask<T>(
  question: (sdk: typeof Sdk, answer: (value: T | null) => void) => void,
): Promise<T | undefined> {
  const started = sdk;
  if (!started) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const limit = setTimeout(() => resolve(undefined), answerLimitMs);
    question(started, (value) => {
      clearTimeout(limit);
      resolve(value ?? undefined);
    });
  });
}

async function details() {
  const known = await ask<Partial<Sdk.AdjustAttribution>>(({ Adjust }, answer) =>
    Adjust.getAttribution(answer),
  );
  return {
    trackerToken: known?.trackerToken ?? '',
    trackerName: known?.trackerName ?? '',
    networkName: known?.network ?? '',
  };
}

export const attribution: Attribution = {
  start() {
    if (!settings.ADJUST_KEY || sdk) return;
    sdk = require('react-native-adjust') as typeof Sdk;
    const { Adjust, AdjustConfig } = sdk;
    const config = new AdjustConfig(
      settings.ADJUST_KEY,
      __DEV__ ? AdjustConfig.EnvironmentSandbox : AdjustConfig.EnvironmentProduction,
    );
    config.setLogLevel(AdjustConfig.LogLevelSuppress);
    Adjust.initSdk(config);
  },
  event(token, parameters = {}) {
    if (!sdk || !token) return;
    const event = new sdk.AdjustEvent(token);
    for (const [name, value] of Object.entries(parameters)) event.addCallbackParameter(name, value);
    sdk.Adjust.trackEvent(event);
  },
  attributionId: async () => (await ask<string>(({ Adjust }, answer) => Adjust.getAdid(answer))) ?? '',
  trackerToken: async () => (await details()).trackerToken,
  details,
};
