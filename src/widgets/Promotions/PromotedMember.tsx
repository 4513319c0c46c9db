import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { memberLine } from '@/localization/memberLine';
import { theme, unit, type ColorName } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const side = 40 * unit;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    padding: 6 * unit,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.dividerColor.hex,
  },
  column: { flex: 1, marginLeft: 6 * unit, justifyContent: 'space-between', gap: 2 * unit },
  name: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  detail: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  button: { alignSelf: 'flex-start', minWidth: 64 * unit, paddingHorizontal: 7 * unit, borderWidth: 1 },
  text: { fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
});

interface PromotedMemberProps {
  member: {
    userId: number;
    name: string | null;
    age: number | null;
    profAddress: string | null;
  };
  imageUrl?: string | null;
  detail: string;
  action: string;
  color: ColorName;
  isDone: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** One of the men whom the service proposes to a woman. */
export function PromotedMember({
  member,
  imageUrl,
  detail,
  action,
  isDone,
  isBusy,
  ...props
}: PromotedMemberProps) {
  const { userId, name, age, profAddress } = member;
  const color = colors[props.color].hex;
  const title = memberLine({ name, age, city: profAddress });
  return (
    <View style={styles.row}>
      <Portrait imageUrl={{ uri: imageUrl }} gender={Gender.Man} age={age} userId={userId} side={side} />
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.name}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {detail}
        </Text>
        <RoundButton
          accessibilityLabel={`${action}, ${name ?? ''}`}
          disabled={isDone || isBusy}
          onPress={props.onPress}
          style={[styles.button, { borderColor: color, backgroundColor: isDone ? colors.white.hex : color }]}
        >
          {isBusy ? (
            <Spinner color={colors.white.hex} />
          ) : (
            <Text style={[styles.text, { color: isDone ? color : colors.white.hex }]}>{action}</Text>
          )}
        </RoundButton>
      </View>
    </View>
  );
}
