import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { useRoom } from '@/realtime/useRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { fetchCommentsRequested } from './actions';
import { liveActionOf } from './socketMessages';

/** Hears what happens in a live, and catches up after a cut; `onBack` then enters it anew. */
export function useLiveWebSocket(room: string | undefined, onBack?: () => void): void {
  const dispatch = useAppDispatch();
  const myUserId = useAppSelector((state) => myProfileSelector(state)?.userId);
  useRoom(room, {
    onMessage(message) {
      if (room === undefined || myUserId === undefined) return;
      const action = liveActionOf(message, room, myUserId);
      if (action) dispatch(action);
    },
    onJoined(isAgain) {
      if (!isAgain || room === undefined) return;
      dispatch(fetchCommentsRequested(room));
      onBack?.();
    },
  });
}
