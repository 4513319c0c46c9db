/*
 * Lists the members the user has liked, a page at a time. `useListWhileOpen` gets the action
 * creators that fetch and reset the list, while `PagedList` calls back for further pages and for a
 * refresh. Both work on the same `fromYou` state, from which the rows and the paging details are
 * read back. A toast above the list watches `completionSelector`, and the empty view offers a way
 * to the user list.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import heart from '@assets/icons/empty_view/heart.webp';

import type { RelatedMember } from '@/api/relatedMembers';
import { fetchFromYouListRequested, refreshFromYouList, resetFromYouList } from '@/features/fromYou/actions';
import { fromYouListSelector } from '@/features/fromYou/selectors';
import { KarteView } from '@/features/karte/views';
import { completionSelector } from '@/features/lookAtMe/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { userListRoute } from '@/routes/userListRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { NewsToast } from '@/widgets/NewsToast/NewsToast';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

/**
 * Kept at module level, like `hiddenAges`, so that the list gets the same function at each render.
 * The reducer key names the state this cell's profile came from.
 */
const renderItem = ({ item }: { item: RelatedMember }) => (
  <CommonUserListCell profile={item} searchResultsReducerKey="fromYouList" />
);
const hiddenAges = ({ blacklistAges }: RelatedMember) => blacklistAges;

/** Whom the member has liked, and what can come next with each of them. */
export function FromYou() {
  const dispatch = useAppDispatch();
  // The whole slice goes to `PagedList` as paging details, so a change to it renders this screen
  // again; the rows come separately, through their selector.
  const paging = useAppSelector((state) => state.fromYou);
  const rows = useAppSelector(fromYouListSelector);
  const gender = useAppSelector(myProfileGenderSelector);
  // Takes the creators themselves, not actions already created, so they must not be called here.
  useListWhileOpen(fetchFromYouListRequested, resetFromYouList);
  useKarteTracking(KarteView.likeFromYou);
  return (
    <>
      <NewsToast selector={completionSelector} message={t('profileDetail.lookAtMeForm.SendingCompleted')} />
      <PagedList
        testID="FavoriteWrapper"
        rows={rows}
        paging={paging}
        onNextPage={() => dispatch(fetchFromYouListRequested())}
        onRefresh={() => dispatch(refreshFromYouList())}
        hiddenAges={hiddenAges}
        renderItem={renderItem}
        keyExtractor={({ userId }) => String(userId)}
        showsVerticalScrollIndicator={false}
        empty={{
          imageSource: heart,
          title: t('emptyView.fromYou.Title'),
          caption: t('emptyView.fromYou.Caption'),
          buttonText: t('emptyView.fromYou.Button'),
          // The route depends on the member's own gender. Until that is known the press does
          // nothing.
          onPress: () => gender && navigateTo(userListRoute(gender)),
        }}
      />
    </>
  );
}

/**
 * A function rather than a constant, so the title is translated when the navigator asks for the
 * options, not when the module loads.
 */
export const FromYouOptions = (): NativeStackNavigationOptions => ({
  title: t('FromYou.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
