/*
 * Tells a man, below the call buttons, until when he may make offers and how many women are
 * available in an area. The area is the prefecture he picked, or else the city in his profile. A
 * press on the line opens a list of prefectures; the choice goes to the store as an id and comes
 * back from there as the name shown. The prefectures are requested on mount if the store has none,
 * and again from the popup if they are missing. Base info and his own offer are only read here,
 * not fetched.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import question from '@assets/icons/meet-up-post/question.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { balanced } from '@/components/balanced';
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { Image } from '@/components/Image/Image';
import { useRoom } from '@/components/List/steady';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { Pressable } from '@/components/Pressable/Pressable';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchInstantDatePrefectures,
  setInstantDatePrefectureId,
} from '@/features/meetUp/instantDates/actions';
import {
  instantDateBaseInfoRequestingSelector,
  instantDateBaseInfoSelector,
  instantDateMeSelector,
  instantDatePrefectureIdSelector,
  instantDatePrefecturesRequestingSelector,
  instantDatePrefecturesSelector,
} from '@/features/meetUp/instantDates/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The row is at least 44 high with or without its content, so what stands below doesn't move when
 * the content arrives. The help button is 44 wide around a smaller icon, and its negative margin
 * makes up for part of that empty edge.
 */
const styles = StyleSheet.create({
  // Below the left one of the two buttons, which it is about.
  expiry: {
    width: '50%',
    marginTop: -2 * unit,
    marginBottom: 2 * unit,
    color: colors.accentRed.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  help: { width: 44, minHeight: 44, marginLeft: -6 * unit, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 10 * unit, height: 10 * unit },
  waiting: { height: 44 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 3 * unit, minHeight: 44 },
  text: { flex: 1, fontSize: fontSizes.smaller.pixels },
  count: {
    // The number has its place before it comes.
    minWidth: 16 * unit,
    color: colors.accentRed.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'right',
  },
  arrow: { width: 7 * unit, height: 7 * unit },
});

/** Until when a man may make offers. */
function Expiry() {
  // The note needs a payment limit, no running offer and a country other than Indonesia, where
  // OwnOffer treats the form as open without a limit.
  const me = useAppSelector(instantDateMeSelector);
  const isIndonesian = useUserCountry() === CountryCode.ID;
  // It comes as his own offer ends: the block around it changes then, too.
  if (!me?.paymentLimitAt || me.instantDate || isIndonesian) return null;
  // Shown in the device's own time zone, without a year. Hours and minutes have two digits, month
  // and day as many as they need: five past nine reads 09:05.
  const expire = dayjs(me.paymentLimitAt).format('M/D HH:mm');
  return <Text style={styles.expiry}>{t('instantDate.UntilInstantDateExpire', { expire })}</Text>;
}

/** How many women could come now, where he lives or has picked. */
function Availability() {
  const dispatch = useAppDispatch();
  const [isPicking, setPicking] = useState(false);
  const info = useAppSelector(instantDateBaseInfoSelector);
  const isComing = useAppSelector(instantDateBaseInfoRequestingSelector);
  const city = useAppSelector((state) => myProfileSelector(state)?.city);
  // An empty list can mean that it is still loading or that loading failed; areComing tells the
  // two apart for the popup.
  const prefectures = useAppSelector(instantDatePrefecturesSelector);
  const areComing = useAppSelector(instantDatePrefecturesRequestingSelector);
  const pickedId = useAppSelector(instantDatePrefectureIdSelector);
  // Reads the store at the moment the effect runs instead of depending on the rendered list. So it
  // runs on mount and not each time the list changes: an empty reply doesn't set off another
  // request.
  useEffect(() => {
    if (instantDatePrefecturesSelector(getState()).length === 0) dispatch(fetchInstantDatePrefectures());
  }, [dispatch]);
  // Once the info is there, its enabled flag decides, even when it is false. Before that, a
  // running request is enough to ask for room.
  const hasRoom = useRoom(info?.enabled ?? isComing);
  // Must stay below the hooks: React needs the same ones in the same order on each render.
  if (!hasRoom) return null;
  // There is room but nothing to show yet, so an empty row holds the height.
  if (!info?.enabled) return <View style={styles.waiting} />;

  // If the picked id isn't in the list, for instance because the list is still empty, the city
  // from the profile steps in. With neither, the area is left blank.
  const area = prefectures.find(({ id }) => id === pickedId)?.name ?? city ?? '';
  // Cancelling and choosing both close the popup this way; cancelling leaves the stored choice as
  // it was.
  const close = () => setPicking(false);
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityLabel={WebPageDictionary.InstantDateForMale.title}
        onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.InstantDateForMale })}
        style={styles.help}
      >
        <Image source={question} style={styles.icon} />
      </Pressable>
      <Pressable onPress={() => setPicking(true)} style={styles.place}>
        <Text {...balanced} style={styles.text}>
          {t('meetUp.DateAvailable', { area })}
        </Text>
        <Text style={styles.count}>
          {info.count !== undefined && t('meetUp.DateAvailableCount', { count: info.count })}
        </Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </Pressable>
      <BottomPopUpModule
        isModalVisible={isPicking}
        menuTitle={t('meetUpPost.SelectPrefecturesTitle')}
        isCancelButtonVisible
        onCancelModalHandler={close}
      >
        {prefectures.length > 0 ? (
          <SelectableList
            selectableListDataType={SelectableListDataType.MeetUpPost}
            data={prefectures}
            onValueChange={({ id }) => {
              // Only the id is stored; the name is looked up in the list again on the next render.
              dispatch(setInstantDatePrefectureId(id));
              close();
            }}
          />
        ) : (
          <MissingOptions isLoading={areComing} onRetry={() => dispatch(fetchInstantDatePrefectures())} />
        )}
      </BottomPopUpModule>
    </View>
  );
}

/** Below the buttons, for men: until when they may make offers, and how many women could come. */
export const InstantDateInfo = () =>
  useAppSelector(myProfileGenderSelector) === Gender.Man ? (
    <>
      <Expiry />
      <Availability />
    </>
  ) : null;
