/*
 * Runs the side effects of an open chat room, split into effects by what should set each one off.
 * Entering a room loads its messages, coming into focus refreshes what may have changed elsewhere,
 * and a known partner id adds that member's profile and schedule. Focus and app state together
 * give isSeen, which gates both the read report and the fetch made on coming back. Nothing is
 * returned from the requests themselves; their results are read from the store by selectors.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useSyncExternalStore } from 'react';

import {
  clearChatMessages,
  fetchChatMessagesRequested,
  fetchReadCheckersStatusRequested,
  getUserSendingMessageConditionRequested,
  setIsChatActive,
} from '@/features/chat/actions';
import { chatMessagesSelector, chatRoomSelector } from '@/features/chat/selectors';
import { KarteView } from '@/features/karte/views';
import { userIdSelector } from '@/features/login/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { readMessageRequested } from '@/features/messages/actions';
import { fetchProfileRequested } from '@/features/profileDetail/actions';
import { fetchActiveScheduleRequested } from '@/features/schedule/actions';
import { currentAppState, onAppStateChange } from '@/platform/appState/appState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';
import { useDisableHTTPErrorAlerts } from '@/widgets/hooks/useDisableHTTPErrorAlerts';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

/**
 * The snapshot is a plain boolean, so a change between two states that are both not active causes
 * no render.
 */
const useIsAppActive = () => useSyncExternalStore(onAppStateChange, () => currentAppState() === 'active');

/** The newest message that somebody else wrote. */
const latestFromOther = (roomId: string) => (state: RootState) => {
  const me = userIdSelector(state);
  // The search runs from the front, so it finds the newest only while the selector lists messages
  // newest first. Messages without a sender are passed over, and the result is undefined if nobody
  // else has written.
  return chatMessagesSelector(roomId)(state).find(
    ({ sender_user_id: sender }) => sender !== undefined && sender !== me,
  )?.id;
};

/**
 * What the room fetches and tells the service while the member is in it. Answers whether they have it before their
 * eyes: the service takes for read whatever is fetched.
 */
export function useVisit(roomId: string, partnerId: number | undefined): boolean {
  const dispatch = useAppDispatch();
  useDisableHTTPErrorAlerts();
  useKarteTracking(KarteView.messageDetail);

  useEffect(() => {
    dispatch(setIsChatActive(roomId));
    dispatch(fetchMyProfileRequested());
    dispatch(fetchChatMessagesRequested({ roomId }));
    // On a change of room this runs with the old id before the new room is set active, so the
    // final undefined can't wipe out the new one.
    return () => {
      dispatch(clearChatMessages(roomId));
      dispatch(setIsChatActive(undefined));
    };
  }, [roomId, dispatch]);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    dispatch(getUserSendingMessageConditionRequested());
    // Whoever comes back may have bought the right to see what was read.
    dispatch(fetchReadCheckersStatusRequested());
  }, [isFocused, dispatch]);
  // Kept apart from the effect above, so that a partner id which becomes known late doesn't repeat
  // the other two requests.
  useEffect(() => {
    if (!isFocused || partnerId === undefined) return;
    dispatch(fetchProfileRequested(partnerId));
    dispatch(fetchActiveScheduleRequested(partnerId));
  }, [isFocused, partnerId, dispatch]);

  // Only what the member can have seen counts as read.
  const isSeen = useIsAppActive() && isFocused;
  const latest = useAppSelector(latestFromOther(roomId));
  // With latest among the dependencies, a message that arrives while the room is seen is reported
  // as well, not just the return to it.
  useEffect(() => {
    if (isSeen && latest !== undefined) dispatch(readMessageRequested({ roomId }));
  }, [isSeen, latest, roomId, dispatch]);

  // Stays false if the room is seen from the start, as the entry effect has already fetched. Going
  // away and coming back then gives exactly one more fetch.
  const wasAway = useRef(false);
  useEffect(() => {
    if (!isSeen) wasAway.current = true;
    else if (wasAway.current) {
      wasAway.current = false;
      // Read from the store at this moment instead of through a selector hook, so that a later
      // change of knownTo neither renders nor runs this effect again.
      const isQuiet = chatRoomSelector(roomId)(getState()).knownTo !== undefined;
      dispatch(fetchChatMessagesRequested({ roomId, isQuiet }));
    }
  }, [isSeen, roomId, dispatch]);
  return isSeen;
}
