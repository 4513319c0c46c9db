import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';

import { badgeName, BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { t } from '@/localization/translate';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

interface BottomTab {
  image: ImageSourcePropType;
  /** Its key in the dictionaries. */
  name: string;
  /** What is new there: a short text, or none. */
  badge?: (state: RootState) => string;
  buttonTestID?: string;
  /** While another tab is in front. */
  iconTestID?: string;
}

const noBadge = () => '';

function TabIcon({ image, name, badge = noBadge, iconTestID, focused }: BottomTab & { focused: boolean }) {
  return (
    <BottomBarIcon
      focused={focused}
      imageSource={image}
      label={t(name)}
      tabCount={useNavigationState(({ routes }) => routes.length)}
      badge={useAppSelector(badge)}
      testID={focused ? undefined : iconTestID}
    />
  );
}

/** One of the tabs at the bottom, for eyes and for a reading voice. */
export const bottomTab = (tab: BottomTab): BottomTabNavigationOptions => ({
  tabBarButtonTestID: tab.buttonTestID,
  // Without it, iPhones say the route's name. It is read anew whenever the bar is drawn.
  get tabBarAccessibilityLabel() {
    return [t(tab.name), badgeName(tab.badge?.(getState()))].filter(Boolean).join(', ');
  },
  tabBarIcon: ({ focused }) => <TabIcon {...tab} focused={focused} />,
});
