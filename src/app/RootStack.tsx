import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isBannedSelector, isLoggedInSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/hooks';
import { CallBar } from '@/widgets/Calls/CallBar';

import { screenLayout } from './screenLayout';
import { forEverybody, standings } from './screens';
import { drawn } from './stack';

const Stack = createNativeStackNavigator();

function standingSelector(state: RootState): keyof typeof standings {
  if (isLoggedInSelector(state)) {
    return passcodeStatusSelector(state) === PasscodeStatus.Locked ? 'locked' : 'signedIn';
  }
  return isBannedSelector(state) ? 'banned' : 'signedOut';
}

/** A change of standing replaces all screens, also those that every standing has. */
export function RootStack() {
  const standing = useAppSelector(standingSelector);
  return (
    <>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false, presentation: 'modal' }}
      >
        {drawn(Stack, standings[standing])}
        {drawn(Stack, forEverybody, standing)}
      </Stack.Navigator>
      {standing === 'locked' && <CallBar />}
    </>
  );
}
