import { useCallback, useEffect, useEffectEvent } from 'react';

import { uniqueKeySelector } from '@/features/login/selectors';
import { refreshProfileRequested } from '@/features/profileDetail/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * Closes the form for a paid like once it is a match, which costs nothing more. Whoever opened the form may know less
 * than the service, and the other's answer may come while the words are being written.
 */
export function useMatchMeanwhile(userId: number | undefined, close: () => void): void {
  const dispatch = useAppDispatch();
  const ownKey = useAppSelector(uniqueKeySelector);
  const look = useCallback(() => {
    if (userId) dispatch(refreshProfileRequested(userId));
  }, [userId, dispatch]);
  useEffect(look, [look]);
  useWebSocket(userId ? ownKey : undefined, {
    onMessage: ({ newRelation }) => newRelation !== undefined && look(),
    onJoined: (isAgain) => isAgain && look(),
  });

  const isMatched = useAppSelector((state) => Boolean(userId && profileSelector(userId)(state)?.roomId));
  const tell = useEffectEvent(() => {
    close();
    showAlert(t('likes.match.MatchingText'), t('likes.match.DMSubText'));
  });
  useEffect(() => {
    if (isMatched) tell();
  }, [isMatched]);
}
