import { Suspense, useEffect } from 'react';

import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { lazyPart } from '@/components/lazyPart';
import { useHoldingTurns } from '@/components/Overlay/OneAtATime';
import { Overlay } from '@/components/Overlay/Overlay';
import {
  callsSelector,
  isCallRequestingSelector,
  isCallStartedSelector,
  isWaitingForPricesSelector,
  ringingCallSelector,
} from '@/features/calls/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { untilLoaded } from '@/workflow/untilLoaded';

import { Calls } from './Calls';
import { CoinWarning } from './CoinWarning';

/** Nobody who calls without pictures needs it. */
const loadVideo = async () => (await import('./VideoCall')).VideoCall;
const VideoCall = lazyPart(loadVideo);

/** The running call, over every screen but a purchase page. The back button does nothing meanwhile. */
export function CallsModal() {
  const call = useAppSelector(callsSelector);
  const isStarted = useAppSelector(isCallStartedSelector);
  const isPending = useAppSelector(
    (state) => isCallRequestingSelector(state) || isWaitingForPricesSelector(state),
  );
  const isRinging = useAppSelector(ringingCallSelector) !== undefined;
  useHoldingTurns(isPending || call !== undefined || isRinging);
  const isVideo = call?.callObject.callType === 'video';
  useEffect(() => {
    if (isVideo) void untilLoaded(loadVideo);
  }, [isVideo]);
  const view = call && <Calls call={call} isStarted={isStarted} />;
  return (
    <>
      <BottomIndicator loading={isPending} />
      <Overlay
        place="stack"
        name={isVideo ? t('calls.VideoCall') : t('calls.VoiceCall')}
        isVisible={call !== undefined}
        backdropOpacity={0}
      >
        {call && isVideo && isStarted ? (
          <Suspense fallback={view}>
            <VideoCall call={call} />
          </Suspense>
        ) : (
          view
        )}
        <CoinWarning />
      </Overlay>
    </>
  );
}
