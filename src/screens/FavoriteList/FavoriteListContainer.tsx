import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import favorite from '@assets/icons/empty_view/favorite.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { EmptyView } from '@/components/EmptyView/EmptyView';
import { requestingSelector } from '@/features/favorite/selectors';
import { favoriteFolderListRequest } from '@/features/favoriteFolder/actions';
import {
  failedSelector,
  favoriteFoldersSelector,
  requestingFolderSelector,
} from '@/features/favoriteFolder/selectors';
import { resetFavoriteList } from '@/features/favoriteList/actions';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { NewsToast } from '@/widgets/NewsToast/NewsToast';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';

import { FavoriteList } from './FavoriteList';
import { FavoriteListContainerHeaderRight } from './FavoriteListContainerHeaderRight';
import { news } from './news';

const Tab = createMaterialTopTabNavigator();

/** Each folder has a place of its own in the bar, also while there are fewer. */
const places = ['FavoriteFolder1', 'FavoriteFolder2', 'FavoriteFolder3', 'FavoriteFolder4'];

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white.hex } });

/** Whom the member keeps, one tab for each folder. */
export function FavoriteListContainer() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const folders = useAppSelector(favoriteFoldersSelector);
  const hasFailed = useAppSelector(failedSelector);
  const isChanging = useAppSelector(requestingSelector) !== undefined;
  const isFetchingFolders = useAppSelector(requestingFolderSelector);
  useKarteTracking(KarteView.favorite);
  const tabCount = Math.max(2, Math.min(folders?.length ?? 0, places.length));

  useEffect(() => {
    dispatch(favoriteFolderListRequest());
    return () => void dispatch(resetFavoriteList());
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      {Object.entries(news).map(([key, selector]) => (
        <NewsToast key={key} selector={selector} message={t(key)} />
      ))}
      {folders && folders.length > 0 ? (
        <Tab.Navigator {...topTabs} screenOptions={topTabOptions(theme.colors.white.hex)}>
          {places.slice(0, folders.length).map((place, index) => {
            const { id = 0, name = '' } = folders[index] ?? {};
            return (
              <Tab.Screen
                key={place}
                name={place}
                options={{
                  tabBarAccessibilityLabel: name,
                  tabBarLabel: ({ focused }) => (
                    <TabBarBottomLineLabel label={name} focused={focused} labelCount={tabCount} />
                  ),
                }}
              >
                {() => <FavoriteList folderId={id} />}
              </Tab.Screen>
            );
          })}
        </Tab.Navigator>
      ) : (
        !isFetchingFolders && (
          <EmptyView
            imageSource={favorite}
            title={t(hasFailed ? 'emptyView.failed.Title' : 'emptyView.favorite.Title')}
            caption={t(hasFailed ? 'emptyView.failed.Caption' : 'emptyView.favorite.Caption')}
            buttonText={hasFailed ? t('emptyView.failed.Button') : undefined}
            onPress={() => dispatch(favoriteFolderListRequest())}
          />
        )
      )}
      <DarkIndicator loading={isFocused && (isChanging || (isFetchingFolders && !folders))} />
    </View>
  );
}

export const FavoriteListContainerOptions = (): NativeStackNavigationOptions => ({
  title: t('favoriteList.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
  headerRight: () => <FavoriteListContainerHeaderRight />,
});
