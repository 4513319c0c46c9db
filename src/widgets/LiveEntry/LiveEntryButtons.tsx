/*
 * Puts two icons side by side, one leading to the live ranking and the other to the help page on
 * lives. Both only navigate. The help page depends on the gender in the store, so its address is
 * put together when the icon is pressed.
 */
import { StyleSheet, View } from 'react-native';

import question from '@assets/icons/live/question.webp';
import crown from '@assets/images/live_ranking/crown_black.webp';

import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { LiveHelpWebPage } from '@/routes/webPages';
import { useAppSelector } from '@/store/hooks';

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

/** In the headers of the ways into a live: the month’s ranking, and how lives work. */
export function LiveEntryButtons() {
  // May be null, which is turned into undefined before it is handed to the help page; the page
  // then opens without a gender.
  const gender = useAppSelector(myProfileGenderSelector);
  return (
    <View style={styles.row}>
      <NavigationHeaderIcon
        iconSource={crown}
        accessibilityLabel={t('main.header.LiveRanking')}
        onPress={() => navigateTo(RouteName.LiveRanking)}
      />
      <NavigationHeaderIcon
        iconSource={question}
        accessibilityLabel={t('liveHelp.ScreenHeaderName')}
        onPress={() => navigateTo(RouteName.WebPage, { webPage: LiveHelpWebPage(gender ?? undefined) })}
      />
    </View>
  );
}
