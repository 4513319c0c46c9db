import { LogBox } from 'react-native';

import { restoreTextSize } from '@/components/textSize';
import { t } from '@/localization/translate';
import { ads } from '@/platform/ads/ads';
import { showAlert } from '@/platform/alert/alert';
import { onVainAnswer } from '@/platform/alert/askedHere';
import { attribution } from '@/platform/attribution/attribution';
import { crashReports } from '@/platform/crashReports/crashReports';
import { teachMouse } from '@/platform/mouse/mouse';
import { settings } from '@/platform/settings/settings';
import { fetchUpdate } from '@/platform/updates/updates';

import { App } from './App';
import { startNotifications } from './notifications';

const IgnoreLogsList = [
  'Setting a timer for a long period of time, i.e. multiple minutes, is a performance and correctness issue on Android as it keeps the timer module awake, and timers can only be called when the app is in the foreground.',
  "Module IsScreenCapturedIos requires main queue setup since it overrides `init` but doesn't implement `requiresMainQueueSetup`",
];

crashReports.start();
// Whoever develops or tests the client must see what goes wrong; a member's phone needn't say it.
// oxlint-disable-next-line no-console -- this is where it falls silent
if (!__DEV__ && process.env.EXPO_PUBLIC_STRICT !== 'true') console.error = () => {};
LogBox.ignoreLogs(IgnoreLogsList);
startNotifications();
teachMouse();
onVainAnswer(() => showAlert(undefined, t('common.VainAnswer')));
void restoreTextSize();
attribution.start();
ads.start();
// Robots test the build that they were given.
if (settings.DETOX !== 'true') void fetchUpdate();

export const Root = App;
