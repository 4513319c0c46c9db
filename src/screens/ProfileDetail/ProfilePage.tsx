import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { TextButton } from '@/components/TextButton/TextButton';
import { MainProfileImageYellowCardView } from '@/components/YellowCardView/MainProfileImageYellowCardView';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { fetchProfileRequested } from '@/features/profileDetail/actions';
import { RawCameraType } from '@/features/profileDetail/rawCameraType';
import {
  profileErrorSelector,
  profileSelector,
  requestingSelector,
} from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { isFoundByPost, TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import type { ProfileDetailParams } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { BlockOutcome } from '@/widgets/Block/BlockOutcome';
import { FavoriteOutcome } from '@/widgets/Favorites/FavoriteOutcome';
import { FollowOutcome } from '@/widgets/LiveRanking/FollowOutcome';
import { MovieViewModal } from '@/widgets/MovieView/MovieView';
import { FooterButton } from '@/widgets/ProfileFooter/FooterButton';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

import { InsightTabs } from './insights/InsightTabs';
import { LikeOverlay } from './LikeOverlay';
import { MainPhoto } from './MainPhoto';
import { explainHidden, PhotoStrip } from './PhotoStrip';
import { RawMediaSheet } from './RawMediaSheet';
import { RawMediaWarning } from './RawMediaWarning';
import { stripOf, type StripItem } from './strip';
import {
  StyledEnd,
  StyledFailure,
  StyledFailureText,
  StyledMessage,
  StyledMessageText,
  StyledMessageTitle,
  StyledOfficialBand,
  StyledOfficialText,
  StyledRawMediaButton,
  StyledRawMediaText,
  StyledWrapper,
} from './styles';
import { Summary } from './Summary';
import { TitleBar } from './TitleBar';
import { useMovie } from './useMovie';
import { usePhotos } from './usePhotos';
import { useVisit } from './useVisit';
import { viewedMember } from './viewedMember';

const styles = StyleSheet.create({ fill: { flex: 1 }, photo: { zIndex: 1 } });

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
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const me = useAppSelector(myProfileSelector);
  const record = useAppSelector(profileSelector(userId));
  const error = useAppSelector(profileErrorSelector(userId));
  const isRequesting = useAppSelector(requestingSelector(userId));
  const member = viewedMember(params, record, me);
  const hasFailed = !member.isLoaded && error !== undefined && !isRequesting;
  const strip = stripOf(member, params.imageUrl);
  const photos = usePhotos(member, strip, params);
  const movie = useMovie(userId, strip);
  const [isPinched, setPinched] = useState(false);
  const [isExplained, setExplained] = useState(false);
  const isActive = useIsFocused() && isInFront;
  const { scroller, onScroll, titleBar, liked, sentLookAtMe } = useVisit({ params, isActive, onTurnTo });

  /** For answers that come late: a movie doesn't open over the next profile. */
  const isHere = useRef(isActive);
  useEffect(() => void (isHere.current = isActive), [isActive]);

  const hasFooter =
    !isPinched &&
    !hasFailed &&
    !params.isExampleUser &&
    transitionSource !== TransitionSource.DailyLikeRecommend;

  const openTile = (tile: StripItem) => {
    stayHere();
    if (tile.unopened) return photos.show(tile);
    if (tile.movie) return movie.choose(tile);
    if (tile.isShowable) return photos.show(tile);
    explainHidden(tile.imageRole);
  };

  const explain = () => {
    stayHere();
    setExplained(true);
  };

  return (
    <StyledWrapper testID={isInFront ? TestId.Wrapper : undefined}>
      {isInFront && <BlockOutcome userId={userId} />}
      {isInFront && <FavoriteOutcome userId={userId} />}
      {isInFront && <FollowOutcome userId={userId} />}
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
              stayHere();
              setPinched(isNow);
              onPinchChange(isNow);
            }}
            onStep={(by) => {
              stayHere();
              photos.step(by);
            }}
          />
          {member.isYellowcard && <MainProfileImageYellowCardView />}
          {photos.warning && (
            <RawMediaWarning
              {...photos.warning}
              userId={userId}
              isOpening={isRequesting}
              onOpened={() => {
                if (photos.warning?.type === RawCameraType.Video && isHere.current) movie.play('movie_raw');
              }}
            />
          )}
          {!isPinched &&
            !photos.warning &&
            member.gender === Gender.Woman &&
            record?.rawImageOrMovieAccepted && (
              <StyledRawMediaButton onPress={explain}>
                <StyledRawMediaText>{t('rawMedia.userDetailModal.HasRawMedia')}</StyledRawMediaText>
              </StyledRawMediaButton>
            )}
          <LikeOverlay liked={liked} sentLookAtMe={sentLookAtMe} />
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
          isAwaited={!member.isLoaded && !hasFailed}
        />
        {!hasFailed && (
          <PhotoStrip
            strip={strip}
            isAwaited={isRequesting || !isInFront}
            isShown={photos.isShown}
            onPress={openTile}
            testID={isInFront ? TestId.HorizontalImageList : undefined}
          />
        )}
        {hasFailed ? (
          <StyledFailure>
            <StyledFailureText>
              {(error !== true && error.message) || t('profileDetail.failed.Title')}
            </StyledFailureText>
            <TextButton
              text={t('profileDetail.failed.Retry')}
              onPress={() => dispatch(fetchProfileRequested(userId, isFoundByPost(transitionSource)))}
            />
          </StyledFailure>
        ) : (
          isInFront && <InsightTabs params={params} />
        )}
        <StyledEnd />
      </ScrollView>
      {hasFooter && (
        <FooterButton
          {...params}
          displayName={name}
          isOwnProfile={member.isOwn}
          loading={!member.isLoaded}
          mainImageUrl={photos.free}
          hideDirectMessageButton={transitionSource === TransitionSource.ForceRecommend}
        />
      )}
      <TitleBar ref={titleBar} name={member.name} />
      <MovieViewModal
        isVisible={movie.isVisible}
        onHidden={() => movie.play(undefined)}
        movieViewProps={{
          source: { uri: movie.uri },
          poster: movie.poster,
          canWatchMoviesForFree: Boolean(member.canWatchMoviesForFree),
          onClose: () => movie.play(undefined),
        }}
      />
      <RawMediaSheet visible={isExplained} onDismiss={() => setExplained(false)} />
    </StyledWrapper>
  );
});
