/*
 * Draws the placeholder for one row of ScheduleListItem: a circle for the portrait, a bar for the
 * name, and two pills for the date and the button. The circle shares pictureSide with the real
 * row, but the spacing of 7, 8 and 6 units is repeated here and has to follow the row's styles by
 * hand.
 */
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';

import { pictureSide } from './styles';

const { Item } = SkeletonPlaceholder;

/** The outline of a date in the list. */
export const ScheduleListSkeletonItem = () => (
  <Item flexDirection="row" alignItems="center" marginVertical={7 * unit} marginHorizontal={8 * unit}>
    <Item width={pictureSide} height={pictureSide} borderRadius={pictureSide / 2} marginRight={6 * unit} />
    <Item flex={1}>
      <Item width="60%" height={7 * unit} borderRadius={2 * unit} />
      <Item flexDirection="row" justifyContent="space-between" marginTop={6 * unit}>
        <Item width={50 * unit} height={9 * unit} borderRadius={4.5 * unit} />
        <Item width={40 * unit} height={9 * unit} borderRadius={4.5 * unit} />
      </Item>
    </Item>
  </Item>
);
