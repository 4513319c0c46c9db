import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { keepTalking } from '@/features/calls/keepTalking';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { joinLiveRequested, terminateLive } from '@/features/live/actions';
import type { LiveCastConnection } from '@/features/live/records';
import {
  beautyFilterEnabledSelector,
  isInOwnLiveSelector,
  liveCastConnectionSelector,
  liveCastSelector,
  terminatedSelector,
} from '@/features/live/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import type { RealTimeEngine } from '@/platform/realTimeEngine/contract';
import { createEngine } from '@/platform/realTimeEngine/realTimeEngine';
import { settings } from '@/platform/settings/settings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { closeLive } from './closing';

export const AgoraBeautyDefaultOptions = {
  lighteningContrastLevel: 'Normal',
  lighteningLevel: 0.5,
  smoothnessLevel: 1,
  rednessLevel: 0.5,
} as const;

/** What the engine tells after ten seconds without a line. */
const connectionLost = 112;

interface Way {
  channel: string;
  myUserId: number;
  connection: LiveCastConnection;
}

async function enter(engine: RealTimeEngine, isCaster: boolean, { channel, myUserId, connection }: Way) {
  await engine.setChannelProfile('LiveBroadcasting');
  await engine.setClientRole(isCaster ? 'Broadcaster' : 'Audience');
  await engine.setEnableSpeakerphone(true);
  await engine.joinChannel(connection.token, channel, null, myUserId);
}

/**
 * The engine of one visit: it begins with the room, joins the live's channel once the way in is known, leaves it at
 * every end, and goes with the room, whatever is still on its way then. It is ready when there is something to see.
 */
export function useLiveEngine(isCaster: boolean) {
  const dispatch = useAppDispatch();
  const [engine, setEngine] = useState<RealTimeEngine>();
  const [isReady, setReady] = useState(false);
  const connection = useAppSelector(liveCastConnectionSelector);
  const channel = useAppSelector((state) => liveCastSelector(state)?.uniqueKey);
  const myUserId = useAppSelector((state) => myProfileSelector(state)?.userId);
  const isTerminated = useAppSelector(terminatedSelector);
  const isBeautified = useAppSelector(beautyFilterEnabledSelector);
  const isInOwnLive = useAppSelector(isInOwnLiveSelector);
  /** While she prepares her live, nothing films her behind another screen. */
  const isFilming = useIsFocused() || isInOwnLive;
  /** The channel is joined once a visit, and again only after its line was lost. */
  const isInside = useRef(false);

  /** She would see herself, and nobody else would. */
  const giveUp = useEffectEvent((error: unknown) => {
    if (!isCaster || isTerminated) return;
    tellFailure(error, t('live.alerts.NoEngine'));
    closeLive();
  });
  const loseLine = useEffectEvent((code: number) => {
    if (code !== connectionLost || !channel || isTerminated) return;
    isInside.current = false;
    // Her viewers have lost her by now.
    if (isCaster) return void dispatch(terminateLive());
    // Phones hold on to a lost channel, and refuse to join another one meanwhile.
    engine?.leaveChannel().catch(() => undefined);
    dispatch(joinLiveRequested(channel, closeLive));
  });

  useEffect(() => {
    const created = createEngine(settings.AGORA_APP_ID);
    let isHere = true;
    const begin = async () => {
      await created.enableAudio();
      if (isHere) setEngine(created);
      await created.enableVideo();
    };
    if (!isCaster) {
      // Nobody else in a live can be seen.
      created.addListener('UserJoined', () => setReady(true));
      created.addListener('UserOffline', () => setReady(false));
    }
    created.addListener('Error', loseLine);
    begin().catch((error: unknown) => isHere && giveUp(error));
    return () => {
      isHere = false;
      isInside.current = false;
      void created.destroy();
    };
  }, [isCaster]);

  useEffect(() => {
    if (!engine || !isCaster || !isFilming) return;
    let isAwaited = true;
    engine.startPreview().then(
      () => isAwaited && setReady(true),
      (error: unknown) => isAwaited && giveUp(error),
    );
    return () => {
      isAwaited = false;
      engine.stopPreview().catch(() => undefined);
    };
  }, [engine, isCaster, isFilming]);

  useEffect(() => {
    if (!engine || !channel || !connection || myUserId === undefined) return;
    if (isInside.current || isTerminated) return;
    isInside.current = true;
    enter(engine, isCaster, { channel, myUserId, connection }).catch(giveUp);
  }, [engine, isCaster, channel, connection, myUserId, isTerminated]);

  const isOnAir = isCaster && channel !== undefined && !isTerminated;
  useEffect(() => (isOnAir ? keepTalking('Live') : undefined), [isOnAir]);

  useEffect(() => {
    if (isTerminated) engine?.leaveChannel().catch(() => undefined);
  }, [engine, isTerminated]);

  useEffect(() => {
    if (!isCaster || !isReady) return;
    engine?.setBeautyEffectOptions(isBeautified, AgoraBeautyDefaultOptions).catch(() => undefined);
  }, [engine, isCaster, isReady, isBeautified]);

  return { engine, isReady };
}
