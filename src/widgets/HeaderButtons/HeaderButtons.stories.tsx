/*
 * Shows the header's buttons in the catalogue, without a navigator of its own. Two stories use
 * `headerOn`, which makes up a route for a tab and draws both sides for it. The third fills the
 * store with a gold member, waits until the store calls for the premium look, and empties it again
 * when it is left.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { resetStore } from '@/workflow/resetStore';

import { getHeaderButtonLeft } from './HeaderButtonLeft';
import { getHeaderButtonRight } from './HeaderButtonRight';
import { NavigationHeaderRight } from './NavigationHeaderRight';

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  tabs: { flexDirection: 'row' },
  premium: { backgroundColor: theme.colors.premiumAppBackground.hex },
});

/**
 * The tab stands in `params.screen` of the tabs' route, which is where the header looks for the
 * one in front.
 */
const headerOn = (screen: RouteName) => {
  const route = { key: 'tabs', name: RouteName.BottomTabNavigator, params: { screen } };
  // Made once, outside the component below. Both calls return a new component each time, so making
  // them while rendering would mount the buttons anew at every redraw and lose their state.
  const [Left, Right] = [getHeaderButtonLeft(route), getHeaderButtonRight(route)];
  return () => (
    <View style={styles.header}>
      <Left />
      <Right />
    </View>
  );
};

/** What a man with the gold plan sees. */
function PremiumLook() {
  const dispatch = useAppDispatch();
  const isGold = useAppSelector(premiumMemberSelector);
  // The look depends on the store and not on props, so the story has to put the flag and the
  // profile there first. The casts allow records with no more than the fields given here.
  useEffect(() => {
    const featureFlags = [{ enabled: true, name: 'user_list_gold_vip_color_enabled' }];
    dispatch(foregroundValidateSucceeded({ featureFlags } as ForegroundValidateSuccess));
    dispatch(fetchMyProfileSuccess({ gender: 'male', goldChargingMember: true } as MyProfile));
    // The store outlives this story, so without the reset the gold member would still be there in
    // the next one.
    return () => void dispatch(resetStore());
  }, [dispatch]);
  // The first render comes before the effect, so nothing is drawn until the dispatched records
  // make the selector true.
  if (!isGold) return null;
  // Only the right side and the tab labels are drawn here. The first label is the focused one, so
  // both states can be compared on the premium background.
  return (
    <View style={styles.premium}>
      <View style={styles.header}>
        <NavigationHeaderRight />
      </View>
      <View style={styles.tabs}>
        {['Recommended', 'NewUsers', 'NewestLogin'].map((tab, index) => (
          <TabBarBottomLineLabel
            key={tab}
            premium
            label={t(`searchResult.SearchResultWoman${tab}`)}
            focused={index === 0}
            labelCount={4}
          />
        ))}
      </View>
    </View>
  );
}

export const stories: Stories = {
  'My Page': headerOn(RouteName.MainUserProfile),
  Likes: headerOn(RouteName.Likes),
  'Home, in the premium look': PremiumLook,
};
