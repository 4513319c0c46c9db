import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import {
  begGiftIdSelector,
  commentsSelector,
  fulfilmentsSelector,
  giftsSelector,
} from '@/features/live/selectors';
import { useAppSelector } from '@/store/hooks';

import { LiveConfettiView } from '../effects/LiveConfettiView';
import { LiveEffects } from '../effects/LiveEffects';

/** Two effects this close to each other play together. */
const togetherMs = 5000;
/** A viewer's first moments: gifts that were given before aren't for him. */
const quietMs = 2000;

interface Effect {
  id: number;
  type: string;
  startedAt: number;
}

/** Which effects play: one for each gift that arrives and has one, but for the wished one. */
function useEffects(isCaster: boolean, isReady: boolean): readonly Effect[] {
  const gifts = useAppSelector(giftsSelector);
  const wished = useAppSelector(begGiftIdSelector);
  const newest = useAppSelector((state) => commentsSelector(state)[0]);
  const types = useMemo(
    () => new Map(gifts.flatMap(({ id, effect }) => (effect && id !== wished ? [[id, effect]] : []))),
    [gifts, wished],
  );
  const type = types.get(newest?.liveCastGiftId ?? 0);
  const id = newest?.id;
  const beganAt = useRef(0);
  const [effects, setEffects] = useState<readonly Effect[]>([]);
  useEffect(() => {
    beganAt.current = performance.now();
  }, []);
  const play = useEffectEvent((id: number, type: string) => {
    const now = performance.now();
    if (!isReady || (!isCaster && now - beganAt.current < quietMs)) return;
    setEffects((playing) => {
      const recent = playing.filter(({ startedAt }) => startedAt + togetherMs > now);
      return recent.some((effect) => effect.id === id) ? recent : [...recent, { id, type, startedAt: now }];
    });
  });
  useEffect(() => {
    if (id !== undefined && type !== undefined) play(id, type);
  }, [id, type]);
  return effects;
}

interface GiftShowProps {
  isCaster: boolean;
  /** There is something to see. */
  isReady: boolean;
}

/** What gifts let rain over the room: an effect of their own, or confetti when the wish is fulfilled. */
export function GiftShow({ isCaster, isReady }: GiftShowProps) {
  const effects = useEffects(isCaster, isReady);
  const fulfilments = useAppSelector(fulfilmentsSelector);
  const [celebrated, setCelebrated] = useState(0);
  return (
    <>
      {effects.map(({ id, type }) => (
        <LiveEffects key={id} type={type} />
      ))}
      {fulfilments > celebrated && (
        <LiveConfettiView key={fulfilments} onAnimationComplete={() => setCelebrated(fulfilments)} />
      )}
    </>
  );
}
