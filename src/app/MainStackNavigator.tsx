import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { inProgressSelector } from '@/features/profileRegistration/selectors';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { AppointmentRemindsModal } from '@/widgets/AppointmentReminds/AppointmentRemindsModal';
import { Boost } from '@/widgets/Boost/Boost';
import { CallsModal } from '@/widgets/Calls/CallsModal';
import { IncomingCallNotification } from '@/widgets/Calls/IncomingCallNotification';
import { StartOfCallModal } from '@/widgets/Calls/StartOfCallModal';
import { ImportantNotificationModal } from '@/widgets/ImportantNotificationModal/ImportantNotificationModal';
import { LackOfPoints } from '@/widgets/LackOfPointsModal/LackOfPointsModal';
import { LikeForms } from '@/widgets/LikeForms/LikeForms';
import { PostSuccessModal } from '@/widgets/PostSuccessModal/PostSuccessModal';
import { Promotions } from '@/widgets/Promotions/Promotions';
import { StartLiveNotification } from '@/widgets/StartLiveNotification/StartLiveNotification';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { screenLayout } from './screenLayout';
import { mainStack } from './screens';
import { drawn } from './stack';

const Stack = createNativeStackNavigator();

const styles = StyleSheet.create({ fill: { flex: 1 }, header: { backgroundColor: theme.colors.white.hex } });

/** What lies over the main stack has its own, or none can be answered there. */
const IncomingCalls = () => <IncomingCallNotification isInFront={useIsFocused()} />;

/** Where a signed-in member spends nearly all the time: the tabs, and every screen opened over them. */
export function MainStackNavigator() {
  // The header of the tabs has the colours of the member's plan.
  useAppSelector(premiumMemberSelector);
  // The home rises when a new member has completed their profile.
  const isRegistering = useAppSelector(inProgressSelector);
  return (
    <FadeInView style={styles.fill} from={{ y: 48 }} playsAgain={!isRegistering}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{
          ...commonNavigatorScreenOption(),
          // The colours of a plan belong to the tabs, wherever the member is while this is drawn.
          headerStyle: styles.header,
          headerTintColor: theme.colors.black.hex,
          headerTitleAlign: 'center',
          headerShown: true,
        }}
      >
        {drawn(Stack, mainStack)}
      </Stack.Navigator>
      <AppointmentRemindsModal />
      <Boost />
      <LackOfPoints />
      <Promotions />
      <LikeForms />
      <PostSuccessModal />
      <ImportantNotificationModal />
      <StartLiveNotification />
      <CallsModal />
      <StartOfCallModal />
      <IncomingCalls />
    </FadeInView>
  );
}
