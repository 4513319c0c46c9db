/** The lists of men, which women see. */
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { KarteView } from '@/features/karte/views';
import { RouteName } from '@/routes/routeName';

import { ColumnSwitch } from './ColumnSwitch';
import { InstantDatePanel } from './InstantDatePanel';
import { ResultList, type ResultListProps } from './ResultList';
import { TestId } from './testId';

const styles = StyleSheet.create({ wrapper: { flex: 1 } });

/**
 * One element serves all the tabs, and each place where it is mounted still gets instances of its
 * own. As the object stays the same, a new render of a list gives React no reason to draw its
 * header again.
 */
const header = (
  <>
    <InstantDatePanel />
    <ColumnSwitch />
  </>
);

/**
 * Has to be called outside render, once for each tab: a component made anew at each render would
 * be mounted anew, and its list with it.
 */
const men = (list: Pick<ResultListProps, 'listKey' | 'route' | 'view'>) =>
  function ResultListOfMen() {
    return (
      <View testID={TestId.ManWrapper} style={styles.wrapper}>
        <ResultList {...list} gender={Gender.Man} header={header} />
      </View>
    );
  };

export const SearchResultManRecommended = men({
  listKey: 'recommendedMen',
  route: RouteName.SearchResultManRecommended,
  view: KarteView.searchListByRecommend,
});
export const SearchResultManNewestLogin = men({
  listKey: 'newestLoginMen',
  route: RouteName.SearchResultManNewestLogin,
  view: KarteView.searchListByLogin,
});
/**
 * Tracked under the same view as the recommended men, though its members are a list of their own
 * in the state.
 */
export const SearchResultManGoldVip = men({
  listKey: 'goldAndVipMen',
  route: RouteName.SearchResultManGoldVip,
  view: KarteView.searchListByRecommend,
});
