/*
 * Lays out placeholder shapes for a post: a circle with the side of a real post's photo, then four
 * bars for its lines and a tall block below them. The circle takes photoSide from the real item,
 * so both change size together.
 */
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';

import { photoSide } from './MeetUpItem';

const { Item } = SkeletonPlaceholder;

/** The outline of a post. */
export const MeetUpLoaddingItem = () => (
  <Item flexDirection="row" marginHorizontal={8 * unit} marginVertical={8 * unit}>
    <Item width={photoSide} height={photoSide} borderRadius={photoSide / 2} marginRight={6 * unit} />
    <Item flex={1}>
      <Item width="60%" height={7 * unit} marginBottom={5 * unit} />
      <Item width="45%" height={6 * unit} marginBottom={4 * unit} />
      <Item width="55%" height={6 * unit} marginBottom={4 * unit} />
      <Item width="95%" height={6 * unit} marginBottom={5 * unit} />
      <Item width="100%" height={60 * unit} borderRadius={6 * unit} />
    </Item>
  </Item>
);
