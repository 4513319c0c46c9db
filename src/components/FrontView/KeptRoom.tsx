import type { ViewProps } from 'react-native';

import { FrontView } from './FrontView';

const empty = { opacity: 0 };

/** Holds the place of what can't be shown yet, so that nothing moves as it appears. Until then nobody sees or presses it. */
export const KeptRoom = ({ isEmpty, ...props }: ViewProps & { isEmpty: boolean }) => (
  <FrontView
    isInFront={!isEmpty}
    pointerEvents={isEmpty ? 'none' : 'auto'}
    style={isEmpty && empty}
    {...props}
  />
);
