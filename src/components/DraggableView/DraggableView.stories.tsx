/*
 * Shows a draggable picture in a box of fixed height.
 */
import { Image, View } from 'react-native';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';

import { DraggableView } from './DraggableView';

/**
 * At maxY 270 the picture, 120 high, ends at 390, just inside the 400 of the box.
 */
export const stories: Stories = {
  'stays within its bounds': () => (
    <View style={{ height: 400 }}>
      <DraggableView initPosition={{ x: 10, y: 10 }} minX={10} maxX={220} minY={10} maxY={270}>
        <Image source={memberPicture(101)} style={{ width: 90, height: 120, borderRadius: 8 }} />
      </DraggableView>
    </View>
  ),
};
