/*
 * Wraps the scrolling view and lets a finger or a mouse pull a round mark down over its top. A
 * pull begins only with the list at its top, then moves the mark, and on release asks for a
 * refresh if the mark came far enough. The mark's place is written straight to its element, so
 * pulling causes no renders. While refreshing is true, the mark rests in view.
 */
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { theme } from '@/theme/theme';

import type { RefreshControlContract } from './contract';

const size = 40;
/** So far the mark has to come for a refresh, and no further does it go. */
const enough = 68;
const furthest = 96;

const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  mark: {
    position: 'absolute',
    // With its shadow out of sight.
    top: -size - 12,
    left: '50%',
    zIndex: 1,
    width: size,
    height: size,
    marginLeft: -size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white.hex,
    borderRadius: size / 2,
    boxShadow: theme.boxShadow.general,
  },
});

/** Browsers have no such control: a finger or a mouse pulls the mark down here as on a phone. */
export const RefreshControl = (({ refreshing, onRefresh, children, style }) => {
  const wrapper = useRef<ComponentRef<typeof View>>(null);
  const mark = useRef<ComponentRef<typeof View>>(null);

  // A pulled of 0 means the resting place: 68 pixels down while refreshing, otherwise hidden above
  // the edge. A held mark follows without a transition, which would make it lag behind the finger.
  const place = useEffectEvent((pulled: number, isHeld: boolean) => {
    const element = mark.current as unknown as HTMLElement | null;
    if (!element) return;
    element.style.transition = isHeld ? 'none' : 'transform 200ms';
    element.style.transform = `translateY(${pulled || (refreshing ? enough : 0)}px)`;
  });
  useEffect(() => place(0, false), [refreshing]);
  // An effect event, so the listeners, attached once, still see the latest refreshing and
  // onRefresh.
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh();
  });

  useEffect(() => {
    const element = wrapper.current as unknown as HTMLElement;
    // The scrolling view has to be the first child, since its scrollTop tells whether the list is
    // at its top.
    const scroller = element.firstElementChild as HTMLElement;
    let from: number | undefined;
    let pulled = 0;
    const begin = (y: number) => {
      // Undefined stands for no pull: a press further down the list is ignored until the next one.
      from = scroller.scrollTop <= 0 ? y : undefined;
      pulled = 0;
    };
    const pull = (y: number, event: Event) => {
      if (from === undefined) return;
      // Half the way of the finger: 136 pixels bring the mark to 68, and from 192 on it stays at
      // 96.
      pulled = scroller.scrollTop > 0 ? 0 : Math.min((y - from) / 2, furthest);
      if (pulled <= 0) return;
      // Keeps the browser from scrolling or selecting text meanwhile; for this, touchmove is
      // registered as not passive.
      if (event.cancelable) event.preventDefault();
      place(pulled, true);
    };
    const end = () => {
      // Any release of the mouse in the window comes here, even when no pull has begun.
      if (from === undefined) return;
      from = undefined;
      if (pulled >= enough) refresh();
      place(0, false);
    };
    const yOf = (event: TouchEvent) => event.touches[0]?.clientY ?? 0;
    const ending = new AbortController();
    const { signal } = ending;
    element.addEventListener('touchstart', (event) => begin(yOf(event)), { signal, passive: true });
    element.addEventListener('touchmove', (event) => pull(yOf(event), event), { signal, passive: false });
    element.addEventListener('touchend', end, { signal });
    element.addEventListener('touchcancel', end, { signal });
    element.addEventListener('mousedown', (event) => begin(event.clientY), { signal });
    // On the window, so that a pull goes on outside the list; buttons is 0 when none is pressed.
    window.addEventListener('mousemove', (event) => event.buttons && pull(event.clientY, event), { signal });
    window.addEventListener('mouseup', end, { signal });
    // Removes all the listeners at once, those on the window included.
    return () => ending.abort();
  }, []);

  return (
    <View ref={wrapper} style={[style, styles.wrapper]}>
      {children}
      <View ref={mark} style={styles.mark} aria-hidden={!refreshing}>
        <Spinner size="small" />
      </View>
    </View>
  );
}) satisfies RefreshControlContract;
