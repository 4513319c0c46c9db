/*
 * Shows the first few missions as a strip that scrolls sideways, ending in a button that opens the
 * full list. The missions come from the store in the order they have there. The section measures
 * the window and gives each card the same width, and the card fits its title into that. A press on
 * a card passes the mission and the member's gender to missionLink.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import more from '@assets/icons/mission/mission_section_more.webp';

import { Image } from '@/components/Image/Image';
import { balanced } from '@/components/balanced';
import { fittedWordSize } from '@/components/fittedFontSize';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { missionLink } from '@/features/missionList/missionLink';
import type { UserMissionRecord } from '@/features/missionList/records';
import { userMissionsSelector } from '@/features/missionList/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { MissionIcon } from '@/widgets/Missions/MissionIcon';

const iconSize = 26 * unit;
/**
 * Further missions are left to the list behind the last button.
 */
const atMost = 5;
const margin = 6 * unit;
const moreWidth = 30 * unit;
/**
 * On each side of a card. The title's room is the card's width less twice this, so the style and
 * the fitting must use the same value.
 */
const padding = unit;
/**
 * The largest size of a title. The line height is taken from it too, so lines keep their distance
 * even where a long word makes the letters smaller.
 */
const textSize = theme.fontSizes.smallest.pixels;

/** Three share the window with the way to all missions. */
const widthIn = (window: number) => (window - 2 * margin - moreWidth) / 3;

/**
 * A horizontal ScrollView grows by default; flexGrow 0 holds the strip to the height of its cards.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: 4 * unit },
  cards: { paddingHorizontal: margin },
  card: { alignItems: 'center', paddingHorizontal: padding },
  last: { width: moreWidth, alignItems: 'center' },
  title: {
    marginTop: 2 * unit,
    lineHeight: 1.3 * textSize,
    textAlign: 'center',
  },
  more: { width: iconSize, height: iconSize },
});

function MissionSectionCard({ userMission, width }: { userMission: UserMissionRecord; width: number }) {
  const gender = useAppSelector(myProfileGenderSelector);
  // A cleared mission stays in the strip but can't be pressed, and its label says that it is
  // cleared, since a screen reader can't tell that from the icon.
  const { cleared, mission } = userMission;
  return (
    <Pressable
      disabled={cleared}
      accessibilityLabel={cleared ? `${mission.title}, ${t('mission.Cleared')}` : mission.title}
      style={[styles.card, { width }]}
      onPress={() => void missionLink(gender, mission)}
    >
      <MissionIcon userMission={userMission} size={iconSize} />
      <Text
        {...balanced}
        numberOfLines={3}
        style={[styles.title, { fontSize: fittedWordSize(mission.title, width - 2 * padding, textSize) }]}
      >
        {mission.title}
      </Text>
    </Pressable>
  );
}

/** The first missions, and the way to all of them; takes no room while there are none. */
export function MissionSection() {
  const missions = useAppSelector(userMissionsSelector);
  // In a window of 192 units a card is (192 - 12 - 30) / 3 = 50 units wide. Three cards, the last
  // button and both margins then fill the window exactly, and a fourth card makes the strip
  // scroll.
  const width = widthIn(useWindowDimensions().width);
  // Stands after the hooks, so that their order holds when the first missions arrive.
  if (missions.length === 0) return null;
  // Cards are keyed by their place, so when the list changes a card stays mounted and takes over
  // the mission now at that place. State kept inside a card would therefore belong to the place,
  // not to the mission.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {missions.slice(0, atMost).map((userMission, index) => (
        <MissionSectionCard key={index} userMission={userMission} width={width} />
      ))}
      <Pressable
        accessibilityLabel={t('mission.ScreenHeaderName')}
        style={styles.last}
        onPress={() => navigateTo(RouteName.MissionList)}
      >
        <Image source={more} resizeMode="contain" style={styles.more} />
      </Pressable>
    </ScrollView>
  );
}
