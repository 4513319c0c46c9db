import { endOfCallSet, incomingCallSet } from '@/features/calls/actions';
import { parseEndOfCallWebsocket, parseStartCallWebsocket } from '@/features/calls/api';
import { rememberedCallSelector } from '@/features/calls/selectors';
import { uniqueKeySelector } from '@/features/login/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { useRoom } from '@/realtime/useRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Hears of incoming calls and, in the room of a call, that it has ended. */
export function useCallsWebSocket(): void {
  const dispatch = useAppDispatch();
  const uniqueKey = useAppSelector(uniqueKeySelector);
  const callKey = useAppSelector((state) => rememberedCallSelector(state)?.uniqueKey);
  useRoom(uniqueKey && (callKey ?? `start_call_${uniqueKey}`), {
    keepsConnection: true,
    onMessage(message) {
      if ('call_type' in message) {
        const incomingCall = parseStartCallWebsocket(message);
        if (incomingCall) dispatch(incomingCallSet(incomingCall));
        return;
      }
      const endOfCall = parseEndOfCallWebsocket(message);
      if (!endOfCall) return;
      dispatch(endOfCallSet(endOfCall));
      dispatch(fetchMyProfileRequested());
    },
  });
}
