/*
 * Picks the buttons on the right of the header by the tab in front, and does two jobs that depend
 * on it. On the search tabs it asks the service for the boost status; on the own page it asks the
 * phone about notifications and marks the settings icon if they are not allowed. Both wait until
 * the screen is focused.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import settings from '@assets/icons/navigation_header/setting.webp';
import skipped from '@assets/icons/skip/skip_nav_icon.webp';

import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { checkBoostStatusRequested } from '@/features/boost/actions';
import { t } from '@/localization/translate';
import { push } from '@/platform/push/push';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';

import { focusedTabOf, isSearchResultTab, type TabsRoute } from './focusedTab';
import { NavigationHeaderRight } from './NavigationHeaderRight';
import { TestId } from './testId';

/** Whether the phone lets the client show notifications; asked anew whenever `isWanted` becomes true. */
function useIsPushAllowed(isWanted: boolean): boolean {
  // Until the first answer arrives this counts as not allowed. Later the last answer stands until
  // a new one replaces it.
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    if (!isWanted) return undefined;
    // Each run of the effect has its own flag. An answer that comes after the cleanup is dropped,
    // so a slow old one can't overwrite a newer one.
    let isLatest = true;
    void push.isEnabled().then((answer) => {
      if (isLatest) setIsAllowed(answer);
    });
    return () => {
      isLatest = false;
    };
  }, [isWanted]);
  return isAllowed;
}

function HeaderButtonRight({ tab }: { tab: string }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Leaving the page and coming back turns this from false to true, so a permission changed in the
  // phone's settings meanwhile is noticed.
  const isPushAllowed = useIsPushAllowed(isFocused && tab === RouteName.MainUserProfile);

  // Runs again when the focus returns or the tab changes, so each arrival at a search tab asks
  // once, and a mere redraw does not.
  useEffect(() => {
    if (isFocused && isSearchResultTab(tab)) dispatch(checkBoostStatusRequested());
  }, [isFocused, tab, dispatch]);

  switch (tab) {
    case RouteName.SearchResultWoman:
    case RouteName.SearchResultMan:
    case RouteName.SearchResultMainScreen:
      return <NavigationHeaderRight />;
    case RouteName.Likes:
      return (
        <NavigationHeaderIcon
          iconSource={skipped}
          accessibilityLabel={t('main.header.Skipped')}
          testID={TestId.HeaderButtonBoost}
          onPress={() => navigateTo(RouteName.SkipList)}
        />
      );
    case RouteName.MainUserProfile:
      return (
        <NavigationHeaderIcon
          iconSource={settings}
          accessibilityLabel={t('main.header.Settings')}
          testID={TestId.HeaderButtonRight}
          isAlertShowed={!isPushAllowed}
          onPress={() => navigateTo(RouteName.Settings)}
        />
      );
    default:
      return null;
  }
}

/** The header's right side for the tab in front. */
export const getHeaderButtonRight = (route: TabsRoute) => () => (
  <HeaderButtonRight tab={focusedTabOf(route)} />
);
