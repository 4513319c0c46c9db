/*
 * Lists app icons to choose from, three for every member and three more that depend on the gender
 * in the profile. A press dispatches a request for that icon, and the tick follows the icon name
 * in the store. Nothing is kept locally, so the tick moves only when the store's value does.
 */
import { ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';

import box from '@assets/icons/quorel-logo/box.webp';
import camera from '@assets/icons/quorel-logo/camera.webp';
import defaultIcon from '@assets/icons/quorel-logo/defaulticon.webp';
import letter from '@assets/icons/quorel-logo/letter.webp';
import mail3 from '@assets/icons/quorel-logo/mail3.webp';
import memo from '@assets/icons/quorel-logo/memo.webp';
import music from '@assets/icons/quorel-logo/music.webp';
import openedLetter from '@assets/icons/quorel-logo/openedletter.webp';
import tarot from '@assets/icons/quorel-logo/tarot.webp';
import tick from '@assets/icons/tick/tick.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { Text } from '@/components/Text/Text';
import { changeIconRequested, IconsNames } from '@/features/editIcon/actions';
import { iconNameSelector } from '@/features/editIcon/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

/**
 * The name does three jobs: it is the key of the row, the key into IconsNames and the last part of
 * the translation key. A new icon therefore needs an entry in IconsNames, which the type enforces,
 * and a text under settings.editIcon.
 */
type Icon = readonly [name: keyof typeof IconsNames, picture: ImageSourcePropType];

/**
 * These come first on the screen; the order within each list is the order of the rows.
 */
const forEverybody: readonly Icon[] = [
  ['DefaultIcon', defaultIcon],
  ['MailIcon1', letter],
  ['MailIcon2', openedLetter],
];
const forMen: readonly Icon[] = [
  ['MailIcon3', mail3],
  ['MemoIcon', memo],
  ['BoxIcon', box],
];
/**
 * Shown to whoever isn't known to be a man, so also while the gender is missing from the store.
 */
const forOthers: readonly Icon[] = [
  ['CameraIcon', camera],
  ['TarotIcon', tarot],
  ['MusicIcon', music],
];

/**
 * The name takes all the width that the pictures leave, which pushes the tick to the right edge
 * and keeps the names in place whether or not a row has one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6 * unit,
    paddingHorizontal: 10 * unit,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  icon: { width: 30 * unit, height: 30 * unit, borderRadius: 7 * unit },
  name: { flex: 1, marginHorizontal: 8 * unit, fontSize: theme.fontSizes.medium.pixels },
  tick: { width: 10 * unit, height: 10 * unit },
});

/** The icons under which the client can stand on the phone's home screen. */
export function EditIcon() {
  const dispatch = useAppDispatch();
  // Holds a value of IconsNames, not one of its keys, which is why the rows look their name up
  // before comparing. If it matches none of the listed icons, no row is ticked.
  const current = useAppSelector(iconNameSelector);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  return (
    <SettingsMainContainer>
      <ScrollView>
        {[...forEverybody, ...(isMan ? forMen : forOthers)].map(([name, picture]) => (
          <Pressable
            key={name}
            chosen={current === IconsNames[name]}
            onPress={() => dispatch(changeIconRequested(IconsNames[name]))}
            style={styles.row}
          >
            <Image source={picture} style={styles.icon} />
            <Text style={styles.name}>{t(`settings.editIcon.${name}`)}</Text>
            {current === IconsNames[name] && <Image source={tick} resizeMode="contain" style={styles.tick} />}
          </Pressable>
        ))}
      </ScrollView>
    </SettingsMainContainer>
  );
}

/**
 * Only the translation key of the title is given here; settingsFormOptions makes the screen
 * options from it.
 */
export const EditIconOptions = settingsFormOptions('settings.editIcon.ScreenHeaderName');
