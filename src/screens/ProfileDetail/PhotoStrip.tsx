import { HorizontalImageList } from '@/components/HorizontalImageList/HorizontalImageList';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { ImageRole } from '@/features/profileDetail/imageRole';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { unit } from '@/theme/theme';

import type { StripItem } from './strip';
import { StyledSkeletons, StyledStrip } from './styles';

const side = 36 * unit;
const radius = 8;

const skeleton = (
  <SkeletonPlaceholder>
    <StyledSkeletons>
      {[1, 2, 3, 4, 5].map((tile) => (
        <SkeletonPlaceholder.Item key={tile} width={side} height={side} borderRadius={radius} />
      ))}
    </StyledSkeletons>
  </SkeletonPlaceholder>
);

/** What a reading voice calls a tile. */
const nameOf = ({ movie, lock }: StripItem, index: number) =>
  [
    movie ? t('profileDetail.media.Movie') : t('profileDetail.media.Photo', { number: index + 1 }),
    lock && t('profileDetail.media.Locked'),
  ]
    .filter(Boolean)
    .join(', ');

/** Why a photo stays hidden, by whom its owner keeps it for. */
const SubImageErrorMessageList: Partial<Record<string, string>> = {
  [ImageRole.RelationUserOnly]: 'RelationUserOnlyMessage',
  [ImageRole.MatchingUserOnly]: 'MatchingUserOnlyMessage',
};

export const explainHidden = (role = ''): void =>
  showAlert(
    t('profileDetail.SubImageRoleAlert.Title'),
    t(`profileDetail.SubImageRoleAlert.${SubImageErrorMessageList[role] ?? 'HiddenImageMessage'}`),
    [{ text: t('common.OK'), style: 'cancel' }],
    { cancelable: false },
  );

interface PhotoStripProps {
  strip: readonly StripItem[];
  /** The member's photos are on their way. */
  isAwaited: boolean;
  isShown: (tile: StripItem) => boolean;
  onPress: (tile: StripItem) => void;
  testID?: string;
}

/** All photos and movies of a member, with what keeps some of them closed. */
export const PhotoStrip = ({ strip, isAwaited, isShown, onPress, testID }: PhotoStripProps) => (
  <StyledStrip>
    {strip.length > 0 ? (
      <HorizontalImageList
        testID={testID}
        itemRadius={radius}
        imageList={strip.map((item, index) => ({
          ...item,
          name: nameOf(item, index),
          isMovie: Boolean(item.movie),
          isChosen: isShown(item),
        }))}
        onPress={onPress}
      />
    ) : (
      isAwaited && skeleton
    )}
  </StyledStrip>
);
