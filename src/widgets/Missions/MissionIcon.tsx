/*
 * Draws a mission's picture cut to a circle by a clipping view. The veil lies inside that view and
 * so takes on its round shape. The tick lies outside it and reaches one unit over the lower right
 * corner, where the clipping would cut it off.
 */
import { StyleSheet, View } from 'react-native';

import clear from '@assets/icons/mission/mission_clear.webp';

import { Image } from '@/components/Image/Image';
import type { UserMissionRecord } from '@/features/missionList/records';
import { theme, unit } from '@/theme/theme';

/**
 * The tick grows with size, at 0.36 of it: 18 points on a picture of 50.
 */
interface MissionIconProps {
  userMission: UserMissionRecord;
  /** In points. */
  size: number;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.white.rgba(0.65) },
  tick: { position: 'absolute', right: -unit, bottom: -unit },
});

/** A mission's round picture, pale and ticked once it is accomplished. */
export const MissionIcon = ({ userMission: { cleared, mission }, size }: MissionIconProps) => (
  <View>
    <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
      <Image source={{ uri: mission.icon_image }} style={{ width: size, height: size }} />
      {cleared && <View style={styles.veil} />}
    </View>
    {cleared && (
      <Image
        source={clear}
        resizeMode="contain"
        style={[styles.tick, { width: 0.36 * size, height: 0.36 * size }]}
      />
    )}
  </View>
);
