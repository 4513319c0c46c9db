/*
 * Mounts a form two navigators deep and hands the test the means to drive it. The store gets its
 * logged-in member before the tree is drawn, the tree starts on the empty first screen, and a
 * navigation through the shared ref then opens the form. The caller receives the store, the same
 * dispatcher for further moves, and the tree's unmount function under the name `lock`.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { navigationRef } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';

const Stack = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Home = () => null;

/** A form in a stack of its own, over the first screen. No workflow runs: the test says what the service answers. */
export async function openForm(Form: ComponentType<never>, params?: object) {
  const { store } = testStore([]);
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const Forms = () => (
    <Inner.Navigator>
      <Inner.Screen name="Form" component={Form as ComponentType} initialParams={params} />
    </Inner.Navigator>
  );
  const { unmount } = await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Forms" component={Forms} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigating changes React state, so the dispatch runs inside an awaited `act` and the updates
  // are flushed before the test goes on.
  const move = (action: Parameters<typeof navigationRef.dispatch>[0]) =>
    act(async () => navigationRef.dispatch(action));
  await move(CommonActions.navigate('Forms'));
  return { store, move, lock: unmount };
}
