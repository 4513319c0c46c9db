import type { Stories } from '@/catalogue/stories';

import { SkeletonPlaceholder } from './SkeletonPlaceholder';

const { Item } = SkeletonPlaceholder;

export const stories: Stories = {
  'A row': () => (
    <SkeletonPlaceholder>
      <Item flexDirection="row" alignItems="center">
        <Item width={60} height={60} borderRadius={30} />
        <Item marginLeft={16}>
          <Item width={160} height={16} borderRadius={4} />
          <Item width={100} height={12} borderRadius={4} marginTop={8} />
        </Item>
      </Item>
    </SkeletonPlaceholder>
  ),
};
