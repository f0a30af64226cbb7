/*
 * Starts a one-screen app that shows a translated word inside the store, navigation and
 * translation libraries. Its time to first sight is the base for the shops' limits, so anything
 * added here loosens them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import i18next from 'i18next';
import { AppRegistry, Text } from 'react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

/** The smallest app that is possible with the same libraries, for comparison. */
const sagas = createSagaMiddleware();
/**
 * The list replaces the toolkit's default middleware, leaving sagas alone. No saga is ever run.
 */
const store = configureStore({ reducer: () => ({}), middleware: () => [sagas] as never });
i18next.init({ lng: 'en', resources: { en: { translation: { hello: 'Hello' } } } });

const Stack = createNativeStackNavigator();
const First = () => <Text testID="first">{i18next.t('hello')}</Text>;

const Bare = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

// Registration must come first, because runApplication looks the app up by this name.
AppRegistry.registerComponent('bare', () => Bare);
AppRegistry.runApplication('bare', { rootTag: document.getElementById('app') });
