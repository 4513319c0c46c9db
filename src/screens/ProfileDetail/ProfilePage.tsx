import { useIsFocused } from '@react-navigation/native';
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { HorizontalImageList } from '@/components/HorizontalImageList/HorizontalImageList';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { MainProfileImageYellowCardView } from '@/components/YellowCardView/MainProfileImageYellowCardView';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector, requestingSelector } from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import type { ProfileDetailParams } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { Profile } from '@/widgets/ProfileTab/Profile';

import { LikeOverlay } from './LikeOverlay';
import { MainPhoto } from './MainPhoto';
import { RawMediaSheet } from './RawMediaSheet';
import { RawMediaWarning } from './RawMediaWarning';
import { stripOf, type StripItem } from './strip';
import {
  StyledEnd,
  StyledMessage,
  StyledMessageText,
  StyledMessageTitle,
  StyledOfficialBand,
  StyledOfficialText,
  StyledRawMediaButton,
  StyledRawMediaText,
  StyledSkeletons,
  StyledStrip,
  StyledWrapper,
} from './styles';
import { Summary } from './Summary';
import { usePhotos } from './usePhotos';
import { useVisit } from './useVisit';
import { isProposed, viewedMember } from './viewedMember';

const side = 36 * unit;
const radius = 8;
const styles = StyleSheet.create({ fill: { flex: 1 }, photo: { zIndex: 1 } });

const stripSkeleton = (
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

export interface ProfilePageProps {
  params: ProfileDetailParams;
  /** The page in sight. Its neighbours show only what the list knows. */
  isInFront: boolean;
  /** Leads to another member of the list, if they have a page. */
  onTurnTo: (userId: number) => void;
  /** Two fingers enlarge the photo: nothing lies over it meanwhile. */
  onPinchChange: (isPinched: boolean) => void;
}

/** One member: the photo, who it is, and what they tell. */
export const ProfilePage = memo(function ProfilePage({
  params,
  isInFront,
  onTurnTo,
  onPinchChange,
}: ProfilePageProps) {
  const { userId, transitionSource, isOfficialUser, incomingRelationMessage, name } = params;
  const { top } = useSafeAreaInsets();
  const me = useAppSelector(myProfileSelector);
  const record = useAppSelector(profileSelector(userId));
  const isRequesting = useAppSelector(requestingSelector(userId));
  const member = viewedMember(params, record, me);
  const strip = stripOf(member, params.imageUrl);
  const photos = usePhotos(member, strip, params);
  const [isPinched, setPinched] = useState(false);
  const [isExplained, setExplained] = useState(false);
  const isActive = useIsFocused() && isInFront;
  const { scroller, onScroll, liked } = useVisit({ params, isActive, onTurnTo });

  const openTile = (tile: StripItem) => {
    if (tile.unopened) return photos.show(tile.imageUrl, tile.unopened);
    if (tile.isShowable) photos.show(tile.imageUrl);
  };

  return (
    <StyledWrapper testID={isInFront ? TestId.Wrapper : undefined}>
      <ScrollView
        ref={scroller}
        style={styles.fill}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={onScroll}
      >
        {isOfficialUser && (
          <StyledOfficialBand $top={top}>
            <StyledOfficialText>{t('profileDetail.OfficialUser')}</StyledOfficialText>
          </StyledOfficialBand>
        )}
        <View style={styles.photo}>
          <MainPhoto
            source={photos.source}
            gender={member.gender}
            age={member.age}
            userId={userId}
            count={photos.count}
            index={photos.index}
            isCovered={Boolean(photos.warning)}
            onPinchChange={(isNow) => {
              setPinched(isNow);
              onPinchChange(isNow);
            }}
            onStep={photos.step}
          />
          {member.isYellowcard && <MainProfileImageYellowCardView />}
          {photos.warning && (
            <RawMediaWarning
              {...photos.warning}
              userId={userId}
              isOpening={isRequesting}
              onOpened={photos.uncover}
            />
          )}
          {!isPinched &&
            !photos.warning &&
            member.gender === Gender.Woman &&
            record?.rawImageOrMovieAccepted && (
              <StyledRawMediaButton onPress={() => setExplained(true)}>
                <StyledRawMediaText>{t('rawMedia.userDetailModal.HasRawMedia')}</StyledRawMediaText>
              </StyledRawMediaButton>
            )}
          <LikeOverlay liked={liked} sentLookAtMe={false} />
        </View>
        {incomingRelationMessage ? (
          <StyledMessage>
            <StyledMessageTitle>
              {t('profileDetail.IncomingRelationMessage', { name: name ?? '' })}
            </StyledMessageTitle>
            <StyledMessageText>{incomingRelationMessage}</StyledMessageText>
          </StyledMessage>
        ) : null}
        <Summary
          member={member}
          isOfficialUser={isOfficialUser}
          showDetailInfo={!me?.noChargingMember || me.gender !== Gender.Man}
        />
        <StyledStrip>
          {strip.length > 0 ? (
            <HorizontalImageList
              testID={isInFront ? TestId.HorizontalImageList : undefined}
              itemRadius={radius}
              imageList={strip.map((item, index) => ({
                ...item,
                name: nameOf(item, index),
                isMovie: Boolean(item.movie),
                isChosen: photos.isShown(item),
              }))}
              onPress={openTile}
            />
          ) : (
            (isRequesting || !isInFront) && stripSkeleton
          )}
        </StyledStrip>
        {isInFront && (
          <Profile
            userId={userId}
            isForceRecommend={isProposed(transitionSource)}
            isOfficialUser={isOfficialUser}
            isAccessFromLive={params.searchResultsReducerKey === 'live'}
          />
        )}
        <StyledEnd />
      </ScrollView>
      <RawMediaSheet visible={isExplained} onDismiss={() => setExplained(false)} />
    </StyledWrapper>
  );
});
