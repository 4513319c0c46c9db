/*
 * Lists the visitors of the member's own profile in sections by visit date, loaded page by page.
 * Rows and paging state come from the store. The list dispatches a request for the next page or a
 * refresh, and the outcome returns through the selectors. The screen also reports its view for
 * tracking and shows a toast that depends on a selector of another feature.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import visitor from '@assets/icons/empty_view/visitor.webp';

import { KarteView } from '@/features/karte/views';
import { completionSelector } from '@/features/lookAtMe/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchVisitorListRequested, refreshVisitorList, resetVisitorList } from '@/features/visitors/actions';
import type { Visitor } from '@/features/visitors/records';
import { visitorListSelector } from '@/features/visitors/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { userListRoute } from '@/routes/userListRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { NewsToast } from '@/widgets/NewsToast/NewsToast';
import { SectionedList } from '@/widgets/PagedList/SectionedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

const styles = StyleSheet.create({ heading: { paddingHorizontal: 8 * unit } });

/**
 * The row functions stand outside the component, so they keep the same identity from render to
 * render and give the list no cause to draw its rows anew.
 */
const renderRow = (row: Visitor) => (
  <CommonUserListCell profile={row} searchResultsReducerKey="visitorList" />
);
/**
 * React Native's lists expect string keys, hence the conversion of the numeric id.
 */
const keyOf = ({ userId }: Visitor) => String(userId);
const hiddenAges = ({ blacklistAges }: Visitor) => blacklistAges;

/** Who has looked at the member's profile, day by day. */
export function Visitors() {
  const dispatch = useAppDispatch();
  // Selects the whole slice, so the screen renders again after any change in it, not just when the
  // rows differ.
  const paging = useAppSelector((state) => state.visitors);
  const sections = useAppSelector(visitorListSelector);
  const gender = useAppSelector(myProfileGenderSelector);
  // Hands over the action creators without calling them; dispatching is left to the hook. The same
  // fetch action also serves onNextPage below, so the first page and later ones are asked for
  // alike.
  useListWhileOpen(fetchVisitorListRequested, resetVisitorList);
  useKarteTracking(KarteView.footPrint);
  return (
    <>
      <NewsToast selector={completionSelector} message={t('profileDetail.lookAtMeForm.SendingCompleted')} />
      <SectionedList
        testID="VisitorsWrapper"
        sections={sections}
        heading="visitDate"
        headingStyle={styles.heading}
        paging={paging}
        onNextPage={() => dispatch(fetchVisitorListRequested())}
        onRefresh={() => dispatch(refreshVisitorList())}
        hiddenAges={hiddenAges}
        renderRow={renderRow}
        keyOf={keyOf}
        showsVerticalScrollIndicator={false}
        empty={{
          imageSource: visitor,
          title: t('emptyView.visitor.Title'),
          caption: t('emptyView.visitor.Caption'),
          buttonText: t('emptyView.visitor.Button'),
          // The route depends on the member's gender. While that is not in the store, a press does
          // nothing.
          onPress: () => gender && navigateTo(userListRoute(gender)),
        }}
      />
    </>
  );
}

/**
 * A function instead of a constant, so the title is translated when the options are asked for and
 * not once when the module loads.
 */
export const VisitorsOptions = (): NativeStackNavigationOptions => ({
  title: t('visitors.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
