/*
 * Draws a card with two switches and a help button, fed wholly from the store. `useRoom` decides
 * whether the card takes any space; while it has space but the base info doesn't say enabled, it
 * stands dimmed and takes no touches. A tap on a switch merges the changed fields into the stored
 * setting and dispatches the result through two actions, the set first and the request second. The
 * switches keep no state of their own, so they show what the store holds.
 */
import { Image, StyleSheet, View } from 'react-native';

import clock from '@assets/icons/meet-up-post/instant-date-clock-gradient.webp';
import question from '@assets/icons/meet-up-post/question.webp';

import { balanced } from '@/components/balanced';
import { FrontView } from '@/components/FrontView/FrontView';
import { useRoom } from '@/components/List/steady';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  instantDateBaseInfoFailedSelector,
  instantDateBaseInfoSelector,
  instantDatePrefecturesSelector,
} from '@/features/meetUp/instantDates/selectors';
import { setInstantDateSetting, updateInstantDateSettingRequested } from '@/features/meetUp/offers/actions';
import type { InstantDateSetting } from '@/features/meetUp/offers/records';
import { instantDateSettingSelector } from '@/features/meetUp/offers/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

/**
 * Two rows of at least 19 units and the padding of 2 above and below make 42, so the card's
 * minimum of 43 decides its height until the rows grow by more than one unit.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 43 * unit,
    marginTop: 5 * unit,
    // In line with the photos below.
    marginHorizontal: 3 * unit,
    paddingLeft: 5 * unit,
    backgroundColor: theme.colors.white.hex,
    borderRadius: 4 * unit,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
  },
  /** It has its full size from the start, whatever its texts need. */
  waiting: { opacity: 0.4 },
  icon: { width: 10 * unit, height: 10 * unit },
  rows: { flex: 1, paddingHorizontal: 4 * unit, paddingVertical: 2 * unit },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 19 * unit,
    paddingVertical: unit,
  },
  title: {
    flex: 1,
    marginRight: 4 * unit,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    color: theme.colors.blackPrimary.hex,
  },
  help: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});

/** Where a woman wants to get offers from: what she has set, else where she lives. */
function prefectureInForce(setting: Partial<InstantDateSetting> | undefined): number | undefined {
  // Read from the store at the moment of the tap instead of through a hook, so the panel isn't
  // drawn again when the profile or the prefectures change.
  const state = getState();
  const city = myProfileSelector(state)?.city;
  // A prefecture already set wins. Otherwise the city has to equal a prefecture's name exactly:
  // city 'Tokyo' with { id: 13, name: 'Tokyo' } in the list gives 13, and no match gives
  // undefined.
  return setting?.prefectureId ?? instantDatePrefecturesSelector(state).find(({ name }) => name === city)?.id;
}

/** A woman's choice to get men's offers for a date right now. */
export function InstantDatePanel() {
  const dispatch = useAppDispatch();
  const baseInfo = useAppSelector(instantDateBaseInfoSelector);
  const setting = useAppSelector(instantDateSettingSelector);

  const hasFailed = useAppSelector(instantDateBaseInfoFailedSelector);
  // As long as there is no base info, room is asked for unless its request failed; once it is
  // there, its own `enabled` decides, even after a failure.
  const hasRoom = useRoom(baseInfo?.enabled ?? !hasFailed);
  // Stands after the last hook, so the same hooks run in the same order whether or not the card is
  // drawn.
  if (!hasRoom) return null;
  const isOffered = baseInfo?.enabled ?? false;

  const change = (changed: Partial<InstantDateSetting>) => {
    // Both actions carry the whole setting, not just the difference: { enabled: true, hideMatched:
    // false } changed by { hideMatched: true } goes out with both fields true. A setting that is
    // still undefined spreads to nothing.
    const wanted = { ...setting, ...changed };
    dispatch(setInstantDateSetting(wanted));
    dispatch(updateInstantDateSettingRequested(wanted));
  };
  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type at each render, and its switch would be mounted anew.
  const row = (id: string, title: string, isOn: boolean, onChange: () => void) => (
    <View style={styles.row}>
      <Text {...balanced} style={styles.title}>
        {title}
      </Text>
      <ToggleSwitcher id={id} isEnabled={isOn} accessibilityLabel={title} onToggleSwitchHandler={onChange} />
    </View>
  );
  const isOn = setting?.enabled ?? false;
  const hidesMatched = setting?.hideMatched ?? false;
  return (
    <FrontView
      isInFront={isOffered}
      pointerEvents={isOffered ? 'auto' : 'none'}
      style={[styles.card, !isOffered && styles.waiting]}
    >
      <Image source={clock} resizeMode="contain" style={styles.icon} />
      <View style={styles.rows}>
        {row('meetByInstantDateSetting', t('instantDate.MeetByInstantDateSetting'), isOn, () =>
          change({ enabled: !isOn, prefectureId: prefectureInForce(setting) }),
        )}
        {row('hideMatch', t('instantDate.HideMatch'), hidesMatched, () =>
          change({ hideMatched: !hidesMatched }),
        )}
      </View>
      <Pressable
        accessibilityLabel={WebPageDictionary.InstantDateForFemale.title}
        style={styles.help}
        onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.InstantDateForFemale })}
      >
        <Image source={question} resizeMode="contain" style={styles.icon} />
      </Pressable>
    </FrontView>
  );
}
