// oxlint-disable-next-line no-restricted-imports -- everybody else's way to it
import { lazy, type ComponentType } from 'react';

import { untilLoaded } from '@/workflow/untilLoaded';

/** A component whose code is fetched when it is first drawn, for as long as it takes. Stands in a `Suspense`. */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await untilLoaded(load) }));
