import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;

/** The outline of a member's row, drawn while the members are on their way. */
export const CommonSkeletonItem = () => (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item flexDirection="row" marginBottom={20 * base}>
      <SkeletonPlaceholder.Item
        width={44 * base}
        height={44 * base}
        borderRadius={44}
        marginRight={6 * base}
      />
      <SkeletonPlaceholder.Item flex={1}>
        <SkeletonPlaceholder.Item width={80 * base} height={8 * base} marginTop={2 * base} />
        <SkeletonPlaceholder.Item width={80 * base} height={6 * base} marginVertical={4 * base} />
        <SkeletonPlaceholder.Item width="70%" height={18 * base} borderRadius={5} />
      </SkeletonPlaceholder.Item>
    </SkeletonPlaceholder.Item>
  </SkeletonPlaceholder>
);
