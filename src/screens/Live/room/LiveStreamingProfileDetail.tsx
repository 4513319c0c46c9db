import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Gender } from '@/api/gender';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { FloatingPill } from '@/components/FloatingPill/FloatingPill';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Text } from '@/components/Text/Text';
import { MainProfileImageYellowCardView } from '@/components/YellowCardView/MainProfileImageYellowCardView';
import { blockLiveRequested } from '@/features/live/actions';
import { fetchProfileRequested } from '@/features/profileDetail/actions';
import { ImageRole } from '@/features/profileDetail/imageRole';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { Profile } from '@/widgets/ProfileTab/Profile';

/** What a caster can object to, and the text of each. */
export const BlockReason = {
  OffensiveComments: 'offensive_comments',
  ObsceneComments: 'obscene_comments',
  AnotherUnpleasantComments: 'another_unpleasant_comments',
} as const;
const reasons = Object.values(BlockReason);

const text = (key: string) => t(`live.blockModal.${key}`);
const styles = StyleSheet.create({
  name: {
    marginTop: 8 * unit,
    marginHorizontal: 8 * unit,
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  end: { height: 40 * unit },
});

export interface Commenter {
  userId: number;
  /** As it stands above the comment. */
  name: string;
}

function Content({ userId, name }: Commenter) {
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(fetchProfileRequested(userId));
  }, [dispatch, userId]);
  const profile = useAppSelector(profileSelector(userId));
  const photo = profile?.images?.find(({ main, imageRole }) => main && imageRole !== ImageRole.ShowPrivate);
  return (
    <SheetScrollView>
      <View>
        <ProfileImage
          imageUrl={photo?.imageUrl}
          width={width}
          height={width}
          imageBottomLeftRadius={8}
          imageBottomRightRadius={8}
          gender={profile?.gender ?? Gender.Man}
          age={profile?.age}
          userId={userId}
        />
        {profile?.isYellowcard && <MainProfileImageYellowCardView />}
      </View>
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      {profile?.userId !== undefined && <Profile userId={userId} isAccessFromLive />}
      <View style={styles.end} />
    </SheetScrollView>
  );
}

interface LiveStreamingProfileDetailProps {
  /** Nobody while the sheet is closed. */
  commenter?: Commenter;
  liveUniqueKey: string;
  onDismiss: () => void;
}

/** A caster looks at who wrote in her live, and can be rid of him. */
export function LiveStreamingProfileDetail({
  commenter,
  liveUniqueKey,
  onDismiss,
}: LiveStreamingProfileDetailProps) {
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  // Comments move up under her finger: both the sheet and the question say whom she has reached.
  const askForReason = ({ userId, name }: Commenter) =>
    showActionSheet(
      {
        title: t('live.blockModal.Title', { name }),
        message: `${text('Caption')} ${text('Caption2')}`,
        options: [...reasons.map((_, place) => text(`Reason${place + 1}`)), t('menuList.Cancel')],
        cancelButtonIndex: reasons.length,
      },
      (index) => {
        const reason = reasons[index];
        if (!reason) return;
        dispatch(blockLiveRequested(liveUniqueKey, userId, reason));
        onDismiss();
      },
    );
  return (
    <BottomSheet
      isVisible={commenter !== undefined}
      name={t('live.Profile')}
      height={0.8 * height}
      onDismiss={onDismiss}
    >
      {commenter && (
        <>
          <Content {...commenter} />
          <FloatingPill text={text('Button')} onPress={() => askForReason(commenter)} />
        </>
      )}
    </BottomSheet>
  );
}
