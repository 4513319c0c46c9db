import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';
import { photoSize } from '@/widgets/ToYouNotification/styles';

const { Item } = SkeletonPlaceholder;

/** The outline of a received like. */
export const ToYouNotificationSkeletonItem = () => (
  <Item flexDirection="row" marginVertical={7 * unit}>
    <Item width={photoSize} height={photoSize} borderRadius={photoSize / 2} marginRight={6 * unit} />
    <Item flex={1}>
      <Item width="75%" height={6 * unit} marginVertical={2 * unit} />
      <Item width="75%" height={6 * unit} marginVertical={2 * unit} />
      <Item width="75%" height={6 * unit} marginVertical={2 * unit} />
      <Item flexDirection="row" justifyContent="flex-end" marginTop={4 * unit}>
        <Item width={55 * unit} height={44} borderRadius={22} />
      </Item>
    </Item>
  </Item>
);
