import type Sdk from '@bugsnag/react-native';

import { settings } from '../settings/settings';
import type { CrashReports } from './contract';
import { scrub, scrubbed, toError } from './scrub';

let sdk: typeof Sdk | undefined;

export const crashReports: CrashReports = {
  start() {
    if (!settings.BUGSNAG_API_KEY || sdk) return;
    // Loaded only where it is used: a build without a key doesn't pay for it.
    const loaded = (require('@bugsnag/react-native') as { default: typeof Sdk }).default;
    loaded.start({
      ...(settings.CODE_BUNDLE_ID && { codeBundleId: settings.CODE_BUNDLE_ID }),
      onBreadcrumb(breadcrumb) {
        breadcrumb.message = scrub(breadcrumb.message);
        breadcrumb.metadata = scrubbed(breadcrumb.metadata);
      },
      onError(event) {
        for (const error of event.errors) error.errorMessage = scrub(error.errorMessage);
      },
    });
    sdk = loaded;
  },
  report(error, context) {
    // oxlint-disable-next-line no-console -- whoever develops the client sees what members' phones would send
    if (__DEV__) console.warn(scrub(String(error)), context ?? '');
    sdk?.notify(toError(error), (event) => {
      if (context) event.addMetadata('context', scrubbed(context));
    });
  },
  setUser: (id) => sdk?.setUser(id),
  breadcrumb: (name) => sdk?.leaveBreadcrumb(scrub(name)),
};
