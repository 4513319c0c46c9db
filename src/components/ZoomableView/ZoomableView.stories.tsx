/*
 * Shows a sample picture in both modes of the zoomable view, with a line of text below that tells
 * the last event: a pinch, the rounded place of a tap, or a pull away, which comes only with
 * `staysZoomed`.
 */
import { useState } from 'react';
import { Image } from 'react-native';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';

import { ZoomableView } from './ZoomableView';

function Photo({ staysZoomed = false }) {
  const [news, setNews] = useState(' ');
  return (
    <>
      <ZoomableView
        staysZoomed={staysZoomed}
        onPinchChange={(isPinched) => setNews(isPinched ? '⤢' : ' ')}
        onTap={({ x, y }) => setNews(`${Math.round(x)}, ${Math.round(y)}`)}
        onPulledAway={() => setNews('↕')}
      >
        <Image source={memberPicture(101)} style={{ height: 300 }} />
      </ZoomableView>
      <Text>{news}</Text>
    </>
  );
}

export const stories: Stories = {
  'comes back as the fingers lift': () => <Photo />,
  'stays zoomed': () => <Photo staysZoomed />,
};
