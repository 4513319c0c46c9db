import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import question from '@assets/icons/genre/question.webp';

import { Image } from '@/components/Image/Image';
import type { ListHandle } from '@/components/List/List';
import { Pressable } from '@/components/Pressable/Pressable';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { Text } from '@/components/Text/Text';
import { changeOnboardingVisible, genreListRequested, resetGenreList } from '@/features/genreList/actions';
import type { Genre } from '@/features/genreList/records';
import {
  failedSelector,
  genresSelector,
  pickUpGenresSelector,
  requestingSelector,
} from '@/features/genreList/selectors';
import { t } from '@/localization/translate';
import { homeTabTapOn } from '@/routes/homeTabTap';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { AddAppealTagButton } from './AddAppealTagButton';
import { GenreCard } from './GenreCard';
import { Onboarding } from './Onboarding';
import { cardSize, styles } from './styles';

const none: readonly Genre[] = [];

const renderItem = ({ item }: { item: Genre }) => (
  <View style={styles.cell}>
    <GenreCard genre={item} />
  </View>
);
const keyExtractor = ({ id }: Genre) => String(id);

const gridSkeleton = (
  <SkeletonPlaceholder>
    <View style={styles.skeletons}>
      {Array.from({ length: 10 }, (_, index) => (
        <SkeletonPlaceholder.Item key={index} {...cardSize.plain} marginTop={12} />
      ))}
    </View>
  </SkeletonPlaceholder>
);

/** The popular genres, side by side. */
function Popular() {
  const genres = useAppSelector(pickUpGenresSelector);
  if (!genres) {
    return (
      <SkeletonPlaceholder>
        <View style={[styles.nameRow, styles.stripContent]}>
          <SkeletonPlaceholder.Item {...cardSize.featured} />
          <SkeletonPlaceholder.Item {...cardSize.featured} />
        </View>
      </SkeletonPlaceholder>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.stripContent}
    >
      {genres.map((genre) => (
        <GenreCard key={genre.id} genre={genre} isFeatured />
      ))}
    </ScrollView>
  );
}

/** The tab of the home in which members look for others by what they like. */
export function GenreList() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const scroller = useRef<ListHandle<Genre>>(null);
  const genres = useAppSelector(genresSelector);
  const requesting = useAppSelector(requestingSelector);
  const failed = useAppSelector(failedSelector);
  const isPremium = useAppSelector(premiumMemberSelector);
  const fetch = () => void dispatch(genreListRequested());

  // All tabs are there from the start. This one has its genres by the time it is opened, and then draws them.
  const [isSeen, setSeen] = useState(isFocused);
  if (isFocused && !isSeen) setSeen(true);
  useEffect(() => {
    if (!genresSelector(getState())) dispatch(genreListRequested());
    return isFocused ? () => void dispatch(resetGenreList()) : undefined;
  }, [isFocused, dispatch]);
  useEffect(() => homeTabTapOn('Home', () => scroller.current?.scrollToTop({ animated: true })), []);
  if (!isSeen) return null;

  const title = [styles.title, { color: (isPremium ? theme.colors.white : theme.colors.blackPrimary).hex }];
  const hasNothing = !genres && failed && !requesting;
  return (
    <>
      <PagedList
        ref={scroller}
        rows={genres ?? none}
        paging={{ requesting, failed, isFinishedPaging: genres !== undefined }}
        onNextPage={fetch}
        numColumns={2}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          hasNothing ? null : (
            <>
              <View style={styles.titleRow}>
                <Text accessibilityRole="header" style={title}>
                  {t('genreList.PopularGenreTitle')}
                </Text>
              </View>
              <Popular />
              <View style={styles.titleRow}>
                <Text accessibilityRole="header" style={title}>
                  {t('genreList.GenreTitle')}
                </Text>
                <Pressable
                  accessibilityLabel={t('genreList.About')}
                  style={styles.question}
                  onPress={() => dispatch(changeOnboardingVisible(true))}
                >
                  <Image source={question} resizeMode="contain" style={styles.questionIcon} />
                </Pressable>
              </View>
            </>
          )
        }
        skeleton={gridSkeleton}
        empty={{}}
      />
      <AddAppealTagButton />
      <Onboarding />
    </>
  );
}
