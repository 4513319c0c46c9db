import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import {
  blockTargetUserIdSelector,
  forceTerminatedWarnMessageSelector,
  terminatedSelector,
} from '@/features/live/selectors';
import { fetchLiveCastsRequested } from '@/features/liveList/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { closeLive } from '../closing';

/** Tells that the live is over, and leads out; so does a block between the two. */
export function useEndOfLive(isCaster: boolean, casterId: number): void {
  const dispatch = useAppDispatch();
  const isTerminated = useAppSelector(terminatedSelector);
  const reason = useAppSelector(forceTerminatedWarnMessageSelector);
  const isBlocked = useAppSelector(blockTargetUserIdSelector) !== undefined;
  const tell = useEffectEvent(() => {
    if (isBlocked) dispatch(fetchLiveCastsRequested());
    const title = (isCaster && reason) || t('live.alerts.terminated.Title');
    showAlert(title, undefined, [{ text: t('live.alerts.terminated.Confirm'), onPress: closeLive }], {
      cancelable: false,
    });
  });
  useEffect(() => {
    if (isTerminated) tell();
  }, [isTerminated]);

  const isFocused = useIsFocused();
  const hasBlocked = useAppSelector((state) => profileSelector(casterId)(state)?.isBlock === true);
  useEffect(() => {
    if (isFocused && hasBlocked) closeLive();
  }, [isFocused, hasBlocked]);
}
