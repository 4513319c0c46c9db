import { isRefusal } from '@/api/envelope';
import type { RootState } from '@/store/rootReducer';

export const deviceTokenSelector = (state: RootState) => state.pushNotification.deviceToken;
/** The service didn't answer when it was told where the member's pushes go. */
export const isDeviceTokenLostSelector = ({
  pushNotification: { updateDeviceTokenError: error },
}: RootState) => error !== undefined && !isRefusal(error);
