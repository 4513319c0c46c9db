/*
 * Shows a line that has room and one that runs through after waiting a second.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { Marquee } from './Marquee';

/**
 * The second is far longer than the box of 200 it is put in, which sets it moving.
 */
const words = [
  'Have a coffee with me',
  'Have a coffee with me, and tell me all about the mountains you climbed',
];

export const stories: Stories = {
  fits: () => <Marquee durationMs={5000}>{words[0] ?? ''}</Marquee>,
  'runs through': () => (
    <View style={{ width: 200 }}>
      <Marquee durationMs={5000} delayMs={1000}>
        {words[1] ?? ''}
      </Marquee>
    </View>
  ),
};
