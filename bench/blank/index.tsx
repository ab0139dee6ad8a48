// The yardstick of the cold start and of the presses: one screen on the app's own libraries, which
// draws a fixed number of plain views anew at each press.
import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { create } from 'axios';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Circle, Svg } from 'react-native-svg';
import { Provider } from 'react-redux';
import { persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';

/**
 * The state stays empty. The store is here for what it costs to create one with its middleware, a
 * cost that belongs in the yardstick.
 */
const store = configureStore({
  reducer: () => ({}),
  middleware: (defaults) => defaults().concat(createSagaMiddleware()),
});
persistStore(store);
// The results of these calls are dropped, as only the work of making them counts.
create();
void createInstance().init({ lng: 'en' });

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * The elements are made once, when the module loads, so a press is not charged for creating them,
 * only for mounting them.
 */
const PLAIN_VIEWS = Array.from({ length: 1000 }, (_, index) => <View key={index} />);

/**
 * The key changes with each press, so React throws the old thousand views away and mounts new
 * ones. Under a steady key it would meet the same elements again and skip them. The test id
 * carries the same number: the third press shows `press3`, which the bench can wait for without
 * mistaking it for the second.
 */
function Home() {
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Text testID="blank" onPress={() => setPresses(presses + 1)}>
        Blank
      </Text>
      <Svg height={2} width={2}>
        <Circle r={1} />
      </Svg>
      <BottomSheet index={-1}>
        <BottomSheetView>{null}</BottomSheetView>
      </BottomSheet>
      {presses > 0 && (
        <View key={presses} testID={`press${presses}`}>
          {PLAIN_VIEWS}
        </View>
      )}
    </>
  );
}

const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="home" component={Home} />
  </Tabs.Navigator>
);

registerRootComponent(() => (
  <GestureHandlerRootView>
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="main" component={Main} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  </GestureHandlerRootView>
));
