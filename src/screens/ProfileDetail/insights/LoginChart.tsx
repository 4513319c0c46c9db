import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';

import { Text } from '@/components/Text/Text';
import type { LoginCount } from '@/features/pickedUpData/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;
const height = 60 * unit;
const inset = 4 * unit;
/** Every so many points one has its number below it. */
const labelStep = 6;

const styles = StyleSheet.create({
  chart: { height, marginTop: 6 * unit },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 2 * unit },
  label: { color: colors.greyText.hex, fontSize: fontSizes.smallest.pixels },
});

/** A member's logins over the day: a hill where they are there most. */
export function LineChart({ loginCountPerHour }: { loginCountPerHour: readonly LoginCount[] }) {
  const [width, setWidth] = useState(0);
  const counts = loginCountPerHour.map(({ per }) => per);
  const most = Math.max(...counts, 1);
  const busiest = counts.indexOf(most);
  const x = (place: number) => inset + (place * (width - 2 * inset)) / Math.max(counts.length - 1, 1);
  const y = (count: number) => height - inset - (count / most) * (height - 3 * inset);
  const line = counts.map((count, place) => `${x(place)} ${y(count)}`).join(' L ');
  const marks = [...counts.keys()].filter((place) => place % labelStep === 0);
  const name = [t('profileDetail.pickedUpData.ChartLabel'), busiest >= 0 && `${busiest}:00`];
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={name.filter(Boolean).join(', ')}>
      <View style={styles.chart} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && counts.length > 0 && (
          <Svg width={width} height={height}>
            <Defs>
              <LinearGradient id="below" x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={colors.quorelPink.hex} stopOpacity={0.35} />
                <Stop offset="1" stopColor={colors.quorelPink.hex} stopOpacity={0.04} />
              </LinearGradient>
            </Defs>
            {marks.map((place) => (
              <Line
                key={place}
                x1={x(place)}
                x2={x(place)}
                y1={0}
                y2={height}
                stroke={colors.dividerColor.hex}
                strokeDasharray="3 3"
              />
            ))}
            <Path
              d={`M ${x(0)} ${height} L ${line} L ${x(counts.length - 1)} ${height} Z`}
              fill="url(#below)"
            />
            <Path
              d={`M ${line}`}
              fill="none"
              stroke={colors.quorelPink.hex}
              strokeWidth={2}
              strokeLinejoin="round"
            />
            {busiest >= 0 && (
              <Circle cx={x(busiest)} cy={y(most)} r={2.5 * unit} fill={colors.quorelPink.hex} />
            )}
          </Svg>
        )}
      </View>
      <View style={styles.labels}>
        {[...marks, counts.length].map((place) => (
          <Text key={place} style={styles.label}>{`${place}:00`}</Text>
        ))}
      </View>
    </View>
  );
}
