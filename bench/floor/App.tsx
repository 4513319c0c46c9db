import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

/**
 * The least that an app on this framework, with this navigation and this store, can be. The client's own
 * first screen is measured against it.
 */
interface State {
  greeting: { text: string };
}

const saga = createSagaMiddleware();
const store = createStore(
  combineReducers({ greeting: (greeting: State['greeting'] = { text: 'Quorel' }) => greeting }),
  applyMiddleware(saga),
);
saga.run(function* root() {});

const Stack = createNativeStackNavigator();

function Welcome() {
  const text = useSelector((state: State) => state.greeting.text);
  return (
    <View>
      <Text>{text}</Text>
    </View>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Welcome" component={Welcome} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
