/*
 * Shows a visitor a lookalike of the member's home, whose icons and tabs set the store flag that
 * opens the invitation. Accepting it sends the device entry, closes the invitation and, once that
 * is hidden, goes back and opens registration. On iOS a notification prompt comes first and holds
 * the invitation back until answered. The device entry in the store decides whether the prompt is
 * due, and a local flag and a ref cover the time between a tap and its effect.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import boost from '@assets/icons/boost/black-fire.webp';
import calender from '@assets/icons/bottom_tab/calender.webp';
import heart from '@assets/icons/bottom_tab/heart.webp';
import home from '@assets/icons/bottom_tab/home.webp';
import message from '@assets/icons/bottom_tab/message.webp';
import mypage from '@assets/icons/bottom_tab/mypage.webp';
import search from '@assets/icons/search/search.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { deviceTokenSelector } from '@/features/pushNotification/selectors';
import { postBeforeCreateRequest, visibleDailyPickupModal } from '@/features/register/actions';
import { beforeCreateInfoSelector } from '@/features/register/selectors';
import { visibleExampleUserListModal } from '@/features/welcome/actions';
import { visibleDummyUserListModalSelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PromoteNotificationModal } from '@/widgets/PromoteNotificationModal/PromoteNotificationModal';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';

import { DummyUserInlineList } from './DummyUserInlineList';
import { Invitation } from './Invitation';
import { StyledBottomTabs, StyledHeader, StyledScene, StyledTab, StyledTabs } from './styles';

/**
 * The names end the translation keys, and the first one is drawn as focused for good, since a tap
 * doesn't change tabs.
 */
const lists = ['Recommended', 'NewUsers', 'NewestLogin'];
const tabs = [
  { name: 'Home', icon: home },
  { name: 'Post', icon: calender },
  { name: 'Like', icon: heart },
  { name: 'Talk', icon: message },
  { name: 'MyPage', icon: mypage },
];

/**
 * What a man sees before he registers: the home of a member, of which only the first view can be looked at.
 * Nothing here leads anywhere but to the invitation, so it needs no navigators of its own.
 */
export function DummyUserList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isInvited = useAppSelector(visibleDummyUserListModalSelector);
  const deviceToken = useAppSelector(deviceTokenSelector);
  const deviceEntry = useAppSelector(beforeCreateInfoSelector);
  const [isPromptAnswered, setPromptAnswered] = useState(false);
  // The stored entry keeps the prompt away for as long as the store has it; the local flag hides
  // it at once, before the request for that entry is answered.
  const isPromptShown = device.os === 'ios' && !deviceEntry && !isPromptAnswered;
  // Tells `onHidden` whether the invitation closed because of sign-up or was dismissed. A ref
  // takes the new value at once, so a second tap before the next render is caught.
  const isStarting = useRef(false);

  const invite = () => dispatch(visibleExampleUserListModal(true));
  // The id is awaited, so the request goes out after the caller has moved on. The token is the one
  // of the render in which the tap happened.
  const postDeviceEntry = async (later: boolean) => {
    dispatch(postBeforeCreateRequest(await device.uniqueId(), device.platformType, deviceToken, later));
  };
  const start = () => {
    if (isStarting.current) return;
    // Has to be set before the invitation is closed, because `onHidden` reads it. It isn't reset,
    // so sign-up starts once per mount.
    isStarting.current = true;
    dispatch(visibleDailyPickupModal(false));
    void postDeviceEntry(false);
    dispatch(visibleExampleUserListModal(false));
  };
  // Returns the handler for one button: Later sends `true`, OK sends `false`, as sign-up does.
  const answerPrompt = (later: boolean) => () => {
    setPromptAnswered(true);
    void postDeviceEntry(later);
  };

  return (
    <StyledScene>
      <StyledHeader>
        <NavigationHeaderIcon
          iconSource={search}
          accessibilityLabel={t('main.header.Filter')}
          onPress={invite}
        />
        <NavigationHeaderIcon
          iconSource={boost}
          accessibilityLabel={t('main.header.Boost')}
          onPress={invite}
        />
      </StyledHeader>
      <StyledTabs accessibilityRole="tablist">
        {lists.map((name, index) => (
          <StyledTab key={name} accessibilityRole="tab" onPress={invite}>
            <TabBarBottomLineLabel
              label={t(`searchResult.SearchResultWoman${name}`)}
              focused={index === 0}
              labelCount={lists.length}
            />
          </StyledTab>
        ))}
      </StyledTabs>
      <DummyUserInlineList onInvite={invite} />
      <StyledBottomTabs accessibilityRole="tablist">
        {tabs.map(({ name, icon }, index) => (
          <StyledTab key={name} accessibilityRole="tab" onPress={invite}>
            <BottomBarIcon
              focused={index === 0}
              imageSource={icon}
              label={t(`main.tab.${name}`)}
              tabCount={tabs.length}
            />
          </StyledTab>
        ))}
      </StyledBottomTabs>
      <Invitation
        // A phone shows one modal at a time; the prompt was there first.
        isVisible={isInvited && !isPromptShown}
        onStart={start}
        onClose={() => dispatch(visibleExampleUserListModal(false))}
        onHidden={() => {
          // A plain close also ends here and must leave the visitor on this screen.
          if (!isStarting.current) return;
          // The way back from registration leads to the first screen, not here.
          navigation.goBack();
          navigateTo(RouteName.RegistrationStack);
        }}
      />
      <PromoteNotificationModal
        visible={isPromptShown}
        onPressLaterButton={answerPrompt(true)}
        onPressOkButton={answerPrompt(false)}
      />
    </StyledScene>
  );
}
