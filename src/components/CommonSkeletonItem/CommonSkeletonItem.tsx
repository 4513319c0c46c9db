import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';

/** The outline of a member's row, drawn while the members are on their way. */
export const CommonSkeletonItem = () => (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item flexDirection="row" marginBottom={20 * unit}>
      <SkeletonPlaceholder.Item
        width={44 * unit}
        height={44 * unit}
        borderRadius={44}
        marginRight={6 * unit}
      />
      <SkeletonPlaceholder.Item flex={1}>
        <SkeletonPlaceholder.Item width={80 * unit} height={8 * unit} marginTop={2 * unit} />
        <SkeletonPlaceholder.Item width={80 * unit} height={6 * unit} marginVertical={4 * unit} />
        <SkeletonPlaceholder.Item width="70%" height={18 * unit} borderRadius={5} />
      </SkeletonPlaceholder.Item>
    </SkeletonPlaceholder.Item>
  </SkeletonPlaceholder>
);
