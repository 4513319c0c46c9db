import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';

import favorite from '@assets/icons/empty_view/favorite.webp';
import orderIcon from '@assets/icons/favorite/order.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { operateFavoriteRequested, Operator } from '@/features/favorite/actions';
import { updateFavoriteFolderRequest } from '@/features/favoriteFolder/actions';
import { favoriteFoldersSelector } from '@/features/favoriteFolder/selectors';
import {
  favoriteListRequested,
  moveFavoriteItem,
  refreshFavoriteList,
  updateCurrentFavoriteFolderId,
  updateFavoriteFolderOrder,
} from '@/features/favoriteList/actions';
import { FavoriteFolderOrder } from '@/features/favoriteList/order';
import type { Favorite } from '@/features/favoriteList/records';
import { favoriteFolderStateSelector, favoriteListSelector } from '@/features/favoriteList/selectors';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { useAppSelector } from '@/store/hooks';
import { dispatch, getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { showFavoriteFolderActionSheet } from '@/widgets/Favorites/showFavoriteFolderActionSheet';
import { PagedList } from '@/widgets/PagedList/PagedList';

const { ASC, DESC } = FavoriteFolderOrder;

const styles = StyleSheet.create({
  order: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 2 * unit,
    paddingHorizontal: 8 * unit,
  },
  orderIcon: { width: 8 * unit, height: 8 * unit },
  orderText: { color: theme.colors.greyText.hex, fontSize: theme.fontSizes.smallest.pixels },
});

function chooseFolder(userId: number): void {
  const folders = favoriteFoldersSelector(getState()) ?? [];
  showFavoriteFolderActionSheet(t('favoriteFolder.moveFolder.ContextTitle'), folders, (index) => {
    const folder = folders[index];
    if (!folder) return;
    dispatch(updateFavoriteFolderRequest(userId, folder.id));
    // Seen at once; a refusal brings the lists back as the service holds them.
    dispatch(moveFavoriteItem(userId, folder.id));
  });
}

/** What can be done with a favorite. */
function openMenu({ userId, name }: Pick<Favorite, 'userId' | 'name'>): void {
  const actions = [
    () => chooseFolder(userId),
    () => dispatch(operateFavoriteRequested(Operator.Remove, userId)),
  ];
  showActionSheet(
    {
      title: name,
      options: [t('favoriteFolder.Move'), t('favoriteFolder.RemoveFavorite'), t('menuList.Cancel')],
      cancelButtonIndex: actions.length,
    },
    (index) => actions[index]?.(),
  );
}

const renderItem = ({ item }: { item: Favorite }) => (
  <CommonUserListCell profile={item} searchResultsReducerKey="favoriteList" onMenu={openMenu} />
);
const hiddenAges = ({ blacklistAges }: Favorite) => blacklistAges;

function OrderButton({ order }: { order: FavoriteFolderOrder }) {
  return (
    <Pressable
      onPress={() => dispatch(updateFavoriteFolderOrder(order === ASC ? DESC : ASC))}
      style={styles.order}
    >
      <Image source={orderIcon} resizeMode="contain" style={styles.orderIcon} />
      <Text style={styles.orderText}>{t(`favoriteFolder.order.${order === ASC ? 'Asc' : 'Desc'}`)}</Text>
    </Pressable>
  );
}

/** The members of one folder. Only the list in front asks for them. */
export function FavoriteList({ folderId }: { folderId: number }) {
  const isFocused = useIsFocused();
  const folder = useAppSelector(favoriteFolderStateSelector(folderId));
  const rows = useAppSelector(favoriteListSelector(folderId));
  const { requesting, refreshing, failed, hasFetched } = folder;
  // Also after another order was chosen, and when the service has to say anew who is in the folder.
  const isUnasked = !requesting && !refreshing && !failed && !hasFetched;

  useEffect(() => {
    if (isFocused) dispatch(updateCurrentFavoriteFolderId(folderId));
  }, [isFocused, folderId]);
  useEffect(() => {
    if (isFocused && isUnasked) dispatch(favoriteListRequested(folderId));
  }, [isFocused, isUnasked, folderId]);

  return (
    <PagedList
      testID="FavoriteWrapper"
      rows={rows}
      paging={folder}
      onNextPage={() => dispatch(favoriteListRequested(folderId))}
      onRefresh={() => dispatch(refreshFavoriteList(folderId))}
      hiddenAges={hiddenAges}
      renderItem={renderItem}
      keyExtractor={({ userId }) => String(userId)}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={rows.length > 0 ? <OrderButton order={folder.order} /> : null}
      empty={{
        imageSource: favorite,
        title: t('emptyView.favorite.Title'),
        caption: t('emptyView.favorite.Caption'),
      }}
    />
  );
}
