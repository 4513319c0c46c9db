/*
 * Picks the button on the left of the header by the tab in front: search for the member lists,
 * filters for the meet-up board, help for the own page, and nothing elsewhere. The route is turned
 * into a tab name first, and each button reads the state it needs from the store by itself.
 */
import searchActive from '@assets/icons/search/search_active.webp';
import search from '@assets/icons/search/search.webp';
import help from '@assets/icons/navigation_header/mypage_help.webp';

import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { isFocusedSelector } from '@/features/meetUp/list/selectors';
import { isMeetUpFilteredSelector } from '@/features/meetUpSelectedFilters/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { openHelp } from '@/routes/openHelp';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { SearchHeader } from '@/widgets/SearchHeader/SearchHeader';

import { focusedTabOf, type TabsRoute } from './focusedTab';
import { TestId } from './testId';

function MeetUpFilterButton() {
  const isBoardInFront = useAppSelector(isFocusedSelector);
  const isFiltered = useAppSelector(isMeetUpFilteredSelector);
  // The tab alone is not enough: the store must also say that the board is in front, so the button
  // may be missing while its tab is open. The selectors stand above this return because hooks must
  // run in the same order at each render.
  if (!isBoardInFront) return null;
  return (
    <NavigationHeaderIcon
      iconSource={isFiltered ? searchActive : search}
      accessibilityLabel={t('main.header.Filter')}
      testID={TestId.HeaderButtonSearchFilters}
      onPress={() => navigateTo(RouteName.MeetUpSearchFilter)}
    />
  );
}

const HelpButton = () => (
  <NavigationHeaderIcon
    iconSource={help}
    accessibilityLabel={t('main.header.Help')}
    testID="HelpPageButton"
    onPress={openHelp}
  />
);

/**
 * All three names of the search tab lead to the same header, so a new name for it needs its own
 * case here.
 */
function HeaderButtonLeft({ tab }: { tab: string }) {
  switch (tab) {
    case RouteName.SearchResultWoman:
    case RouteName.SearchResultMan:
    case RouteName.SearchResultMainScreen:
      return <SearchHeader />;
    case RouteName.BulletinBoard:
      return <MeetUpFilterButton />;
    case RouteName.MainUserProfile:
      return <HelpButton />;
    default:
      return null;
  }
}

/** The header's left side for the tab in front. */
export const getHeaderButtonLeft = (route: TabsRoute) => () => <HeaderButtonLeft tab={focusedTabOf(route)} />;
