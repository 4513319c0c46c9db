import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { balanced } from '@/components/balanced';
import { t } from '@/localization/translate';

import {
  StyledBadgeText,
  StyledBadgeWrap,
  StyledIcon,
  StyledIconBadgeWrap,
  StyledLinearGradient,
  StyledTest,
  StyledWrapper,
} from './styles';

export interface MyMenuButtonProps {
  onPress?: () => void;
  iconImage: ImageSourcePropType;
  text: string;
  testID?: string;
  unreadCount?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** From left to right. */
  linearGradientColors?: readonly [string, string, ...string[]];
}

/** A tile of the member's own menu. */
export function MyMenuButton({
  onPress,
  iconImage,
  text,
  testID,
  unreadCount = 0,
  style,
  textStyle,
  iconStyle,
  linearGradientColors,
}: MyMenuButtonProps) {
  const contents = (
    <>
      {unreadCount > 0 && (
        <StyledBadgeWrap>
          <StyledBadgeText>{unreadCount > 99 ? '99+' : unreadCount}</StyledBadgeText>
        </StyledBadgeWrap>
      )}
      <StyledIconBadgeWrap>
        <StyledIcon source={iconImage} resizeMode="contain" style={iconStyle} />
      </StyledIconBadgeWrap>
      <StyledTest {...balanced} style={[balanced.style, textStyle]}>
        {text}
      </StyledTest>
    </>
  );
  return (
    <StyledWrapper
      accessibilityLabel={unreadCount > 0 ? `${text}, ${t('common.Unread', { count: unreadCount })}` : text}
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
