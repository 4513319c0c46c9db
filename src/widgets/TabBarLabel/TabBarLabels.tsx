import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';

import { Gender } from '@/api/gender';
import { fittedFontSize } from '@/components/fittedFontSize';
import { GradientText } from '@/components/GradientText/GradientText';
import { Text } from '@/components/Text/Text';
import { textScale } from '@/components/textSize';
import { textWidth } from '@/components/textWidth';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { getState } from '@/store/instance';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { pillGradient, purpleToPink, underlineGradient } from './gradients';
import { TabBarLayout, underlinedMargin } from './layout';

const { colors, fontSizes, fontWeights } = theme;

export interface TabBarLabelProps {
  /** Already translated. */
  label: string;
  focused: boolean;
  /** How many tabs share the bar. */
  labelCount: number;
  /** Lets members with a paid rank have its colours. */
  premium?: boolean;
}

interface UnderlinedLabelProps extends TabBarLabelProps {
  /** A dot for news in a list that isn't in front. */
  showBadge?: boolean;
}

const shareOf = (labelCount: number, margin: number) => (Layout.screen.width - 2 * margin) / labelCount;

const styles = StyleSheet.create({
  pill: {
    height: 18 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4 * unit,
  },
  bar: { height: unit, marginTop: 5.5 * unit, marginLeft: 2 * unit, borderRadius: 4 * unit },
  underline: { position: 'absolute', bottom: 0, height: unit },
  badge: {
    position: 'absolute',
    top: 3 * unit,
    width: 4 * unit,
    height: 4 * unit,
    borderRadius: 2 * unit,
    backgroundColor: colors.quorelPink.hex,
  },
});

const StyledPillText = styled(Text)<{ $focused: boolean }>`
  color: ${({ $focused }) => ($focused ? colors.white : colors.blackPrimary).hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** The focused label sits on a gradient pill. */
export function TabBarLabel({ label, focused, labelCount, premium = false }: TabBarLabelProps) {
  const size = [styles.pill, { width: shareOf(labelCount, TabBarLayout.Margin) }];
  const text = (
    <StyledPillText $focused={focused} numberOfLines={1}>
      {label}
    </StyledPillText>
  );
  if (!focused) return <View style={size}>{text}</View>;
  return (
    <LinearGradient {...pillGradient(premium, myProfileSelector(getState()))} style={size}>
      {text}
    </LinearGradient>
  );
}

/** The bar is a little shorter than its share, so that two of them never touch. */
const barInset = 4;

const StyledBottomLabel = styled.View`
  align-items: center;
  padding-top: ${3 * unit}px;
`;

const StyledBottomLabelText = styled(Text)<{ $premium: boolean }>`
  color: ${({ $premium }) => ($premium ? colors.white : colors.blackPrimary).hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** A short gradient bar lies under the focused label. */
export function TabBarBottomLabel({ label, focused, labelCount, premium = false }: TabBarLabelProps) {
  const width = shareOf(labelCount, TabBarLayout.Margin + barInset);
  return (
    <StyledBottomLabel>
      <StyledBottomLabelText $premium={premium} numberOfLines={1}>
        {label}
      </StyledBottomLabelText>
      {/* Its place is there for both, so that no label moves. */}
      <LinearGradient {...purpleToPink} style={[styles.bar, { width, opacity: focused ? 1 : 0 }]} />
    </StyledBottomLabel>
  );
}

/** A long label may be a little wider than the line below it, so that all of a bar are equally large. */
const overhang = 4;

const underlinedText = (label: string, width: number) =>
  ({
    width: width + 2 * overhang,
    maxWidth: width + 2 * overhang,
    fontFamily: fontWeights.bold.fontName,
    fontSize: fittedFontSize(label, width + 2 * overhang, fontSizes.smaller.pixels),
    textAlign: 'center',
  }) as const;

/** The focused label is drawn in a gradient and underlined with it. */
export function TabBarBottomLineLabel({
  label,
  focused,
  labelCount,
  premium = false,
  showBadge = false,
}: UnderlinedLabelProps) {
  const width = shareOf(labelCount, underlinedMargin);
  const box = [styles.pill, { width }];
  const text = underlinedText(label, width);
  const state = getState();
  const isOnPremiumGround =
    premium && premiumMemberSelector(state) && myProfileSelector(state)?.gender === Gender.Man;
  if (!focused) {
    // Grey can't be read on the premium ground.
    const color = (isOnPremiumGround ? colors.white : colors.heavyGray).hex;
    return (
      <View style={box}>
        <Text
          style={[text, { color, fontWeight: fontWeights.bold.numerical }]}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {label}
        </Text>
        {showBadge && (
          <View
            style={[styles.badge, { left: (width + textWidth(label) * text.fontSize * textScale()) / 2 }]}
          />
        )}
      </View>
    );
  }
  const gradient = underlineGradient(isOnPremiumGround);
  return (
    <View style={box}>
      <GradientText colors={gradient.colors} style={[text, { fontWeight: fontWeights.moreBold.numerical }]}>
        {label}
      </GradientText>
      <LinearGradient {...gradient} style={[styles.underline, { width }]} />
    </View>
  );
}
