import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image } from 'react-native';
import styled from 'styled-components/native';

import boostOff from '@assets/icons/navigation_header/header_boost_off.webp';
import boostOn from '@assets/icons/navigation_header/header_boost_on.webp';
import notification from '@assets/icons/navigation_header/header_notification.webp';
import ranking from '@assets/icons/navigation_header/header_ranking.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { changeBoostModalVisible } from '@/features/boost/actions';
import { impressionBoostStatusSelector } from '@/features/boost/selectors';
import { fetchUnreadNotificationRequested } from '@/features/mainUserProfile/actions';
import { unreadNotificationCountSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

const { colors } = theme;

/** No wider than its buttons: the search field beside them takes the rest. */
const StyledRootView = styled.View`
  height: 44px;
  flex-direction: row;
  align-items: center;
`;

const StyledButton = styled(Pressable)`
  width: 44px;
  height: 100%;
  align-items: center;
  justify-content: center;
`;

const StyledIcon = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

/** Gives the badge its corner. */
const StyledNotificationIconView = styled.View``;

const StyledNotificationBadge = styled.View`
  position: absolute;
  top: ${-1.5 * unit}px;
  right: ${-1.5 * unit}px;
  width: ${4 * unit}px;
  height: ${4 * unit}px;
  background-color: ${colors.quorelPink.hex};
  border-radius: ${2 * unit}px;
`;

/** Boost, live ranking and notifications: the header's right side on the search tabs. */
export function NavigationHeaderRight() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isBoosted = useAppSelector((state) => Boolean(impressionBoostStatusSelector(state)));
  const hasNews = useAppSelector((state) => unreadNotificationCountSelector(state) > 0);
  // On a search tab the route always has the premium look, so the member alone decides.
  const tint = useAppSelector(premiumMemberSelector) ? colors.white.hex : undefined;

  useEffect(() => {
    if (isFocused) dispatch(fetchUnreadNotificationRequested());
  }, [isFocused, dispatch]);

  return (
    <StyledRootView>
      <StyledButton
        accessibilityLabel={t('main.header.Boost')}
        onPress={() => dispatch(changeBoostModalVisible(true))}
      >
        <StyledIcon
          source={isBoosted ? boostOn : boostOff}
          resizeMode="contain"
          tintColor={isBoosted ? undefined : tint}
        />
      </StyledButton>
      <StyledButton
        accessibilityLabel={t('main.header.LiveRanking')}
        onPress={() => navigateTo(RouteName.LiveRanking)}
      >
        <StyledIcon source={ranking} resizeMode="contain" tintColor={tint} />
      </StyledButton>
      <StyledButton
        accessibilityLabel={[t('main.header.Notification'), hasNews && t('common.News')]
          .filter(Boolean)
          .join(', ')}
        onPress={() => navigateTo(RouteName.Notification)}
      >
        <StyledNotificationIconView>
          <StyledIcon source={notification} resizeMode="contain" tintColor={tint} />
          {hasNews && <StyledNotificationBadge testID="NotificationBadge" />}
        </StyledNotificationIconView>
      </StyledButton>
    </StyledRootView>
  );
}
