import { crashReports } from '@/platform/crashReports/crashReports';

import { App } from './App';

crashReports.start();

export const Root = App;
