/*
 * Shows a paged list of suggested members between a title and a close button. The list hook
 * receives the fetch and reset actions, and reaching for a further page dispatches the same fetch
 * again. Rows come from a selector, while the paging state is handed on as the whole slice.
 */
import { StyleSheet } from 'react-native';

import heart from '@assets/icons/empty_view/heart.webp';

import type { RelatedMember } from '@/api/relatedMembers';
import { balanced } from '@/components/balanced';
import { NextButton } from '@/components/NextButton/NextButton';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { fetchForceLikeListRequested, resetForceLikeList } from '@/features/forceLike/actions';
import { forceLikeListSelector } from '@/features/forceLike/selectors';
import { RelationType } from '@/features/freeLike/records';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  title: {
    padding: 8 * unit,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
    color: theme.colors.blackPrimary.hex,
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
  close: { marginVertical: 5 * unit, marginHorizontal: 8 * unit },
});

/**
 * Stands outside the component, so its identity stays the same between renders and gives the list
 * no cause to draw its rows again. The relation type goes with the free likes sent from a row.
 */
const renderItem = ({ item }: { item: RelatedMember }) => (
  <CommonUserListCell
    profile={item}
    searchResultsReducerKey="forceLikeList"
    freeLikeRelationType={RelationType.TodayRecommend}
  />
);
/**
 * Lets the list get at a row's ages without knowing the field, and keeps one identity for the same
 * reason as renderItem.
 */
const hiddenAges = ({ blacklistAges }: RelatedMember) => blacklistAges;

/** Whom the service suggests today: a like to each of them costs nothing. */
export function ForceLikeList() {
  const dispatch = useAppDispatch();
  // Selecting the whole slice means that a change to any part of it renders this screen again.
  const paging = useAppSelector((state) => state.forceLike);
  const rows = useAppSelector(forceLikeListSelector);
  // The action creators are passed uncalled, so the hook can make the actions when it needs them.
  // The fetch takes no page number here, so the choice of the next page isn't made in this
  // component.
  useListWhileOpen(fetchForceLikeListRequested, resetForceLikeList);
  return (
    <SceneContainer style={styles.screen}>
      <Text {...balanced} accessibilityRole="header" style={styles.title}>
        {t('forceLike.recommend.title')}
      </Text>
      <PagedList
        rows={rows}
        paging={paging}
        onNextPage={() => dispatch(fetchForceLikeListRequested())}
        hiddenAges={hiddenAges}
        renderItem={renderItem}
        keyExtractor={({ userId }) => String(userId)}
        empty={{
          imageSource: heart,
          title: t('emptyView.forceLike.Title'),
          caption: t('emptyView.forceLike.Caption'),
        }}
      />
      <NextButton onPress={() => goBackFrom(RouteName.ForceLikeList)} style={styles.close}>
        {t('common.Close')}
      </NextButton>
    </SceneContainer>
  );
}

/**
 * Without the navigator's header, the title and the close button in the screen itself take its
 * place.
 */
export const ForceLikeListOptions = { headerShown: false };
