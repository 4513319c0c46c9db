import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';

import { HorizontalImageList, type ImageTile } from './HorizontalImageList';

const tile = (id: number, more: Partial<ImageTile> = {}): ImageTile => ({
  key: String(id),
  name: String(id),
  imageUrl: memberPicture(id),
  ...more,
});

export const stories: Stories = {
  Photos: () => <HorizontalImageList itemRadius={8} imageList={[101, 102, 201, 202].map((id) => tile(id))} />,
  'Chosen, playable and locked': () => (
    <HorizontalImageList
      itemRadius={8}
      imageList={[
        tile(101, { isChosen: true }),
        tile(102, { isMovie: true }),
        tile(201, { lock: 'rawImage' }),
        tile(202, { lock: 'movie' }),
        tile(10001, { lock: 'matched' }),
      ]}
    />
  ),
};
