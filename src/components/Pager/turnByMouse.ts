import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

type Scroller = ComponentRef<typeof ScrollView> | null;

/** Phones turn pages by finger. */
export const turnByMouse = (_scroller: Scroller): (() => void) | undefined => undefined;
