/*
 * Draws a square tile with an icon, a text and, where given, an unread badge and a status in its
 * corners. The contents are built first and then put either straight into the pressable wrapper or
 * into a gradient that fills it. To a reading voice the tile is one button, whose label joins the
 * text, the status and the unread count.
 */
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { balanced } from '@/components/balanced';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import {
  StyledBadgeText,
  StyledBadgeWrap,
  StyledIcon,
  StyledIconBadgeWrap,
  StyledLinearGradient,
  StyledStatus,
  StyledStatusText,
  StyledTest,
  StyledWrapper,
} from './styles';

export interface MyMenuButtonProps {
  onPress?: () => void;
  iconImage: ImageSourcePropType;
  text: string;
  testID?: string;
  /**
   * At 0 there is no badge. From 100 on the badge says "99+", while the spoken label is still
   * given the full count.
   */
  unreadCount?: number;
  /** How things stand there, in a corner; news has the client's colours. */
  status?: { text: string; isNews: boolean };
  /**
   * Lands on the wrapper; a gradient lies above it and hides a background colour set here.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * The text's colour doesn't follow `linearGradientColors`, so a dark gradient needs a light
   * colour from here.
   */
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** From left to right. */
  linearGradientColors?: readonly [string, string, ...string[]];
}

const { colors } = theme;
const news = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;
/**
 * The status always lies on a gradient component; the same colour twice makes it look even.
 */
const still = [colors.paleGray.hex, colors.paleGray.hex] as const;

/** A tile of the member's own menu. */
export function MyMenuButton({
  onPress,
  iconImage,
  text,
  testID,
  unreadCount = 0,
  status,
  style,
  textStyle,
  iconStyle,
  linearGradientColors,
}: MyMenuButtonProps) {
  // Badge and status are placed absolutely: they take no room, so the icon and the text stay put
  // when either comes or goes.
  const contents = (
    <>
      {unreadCount > 0 && (
        <StyledBadgeWrap>
          <StyledBadgeText>{unreadCount > 99 ? '99+' : unreadCount}</StyledBadgeText>
        </StyledBadgeWrap>
      )}
      {status && (
        <StyledStatus colors={status.isNews ? news : still} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }}>
          <StyledStatusText $isNews={status.isNews} numberOfLines={1} adjustsFontSizeToFit>
            {status.text}
          </StyledStatusText>
        </StyledStatus>
      )}
      <StyledIconBadgeWrap>
        <StyledIcon source={iconImage} resizeMode="contain" style={iconStyle} />
      </StyledIconBadgeWrap>
      <StyledTest {...balanced} style={textStyle}>
        {text}
      </StyledTest>
    </>
  );
  // Whatever is absent is filtered out before joining, so no stray commas are left: "Menu" with a
  // status "New" and a count of 0 is read as "Menu, New".
  return (
    <StyledWrapper
      accessibilityLabel={[text, status?.text, unreadCount > 0 && t('common.Unread', { count: unreadCount })]
        .filter(Boolean)
        .join(', ')}
      accessibilityRole="button"
      onPress={onPress}
      testID={testID}
      style={style}
    >
      {linearGradientColors ? (
        <StyledLinearGradient colors={linearGradientColors} start={{ x: 0, y: 1 }} end={{ x: 1, y: 1 }}>
          {contents}
        </StyledLinearGradient>
      ) : (
        contents
      )}
    </StyledWrapper>
  );
}
