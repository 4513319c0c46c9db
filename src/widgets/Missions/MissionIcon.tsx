import { StyleSheet, View } from 'react-native';

import clear from '@assets/icons/mission/mission_clear.webp';

import { Image } from '@/components/Image/Image';
import type { UserMissionRecord } from '@/features/missionList/records';
import { theme } from '@/theme/theme';

interface MissionIconProps {
  userMission: UserMissionRecord;
  /** In points. */
  size: number;
}

const styles = StyleSheet.create({
  cleared: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.tanslucentBlack.hex,
  },
});

/** A mission's round picture, veiled once it is accomplished. */
export const MissionIcon = ({ userMission: { cleared, mission }, size }: MissionIconProps) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
    <Image source={{ uri: mission.icon_image }} style={{ width: size, height: size }} />
    {cleared && (
      <View style={styles.cleared}>
        <Image source={clear} resizeMode="contain" style={{ width: size * 0.7, height: size * 0.7 }} />
      </View>
    )}
  </View>
);
