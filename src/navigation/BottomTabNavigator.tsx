import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { tabRouter } from '@framework/core/navigation/routers';

import type { Route } from './routes/types';
import { useTabOptionsPreset } from './useTabOptionsPreset';

const Tab = createBottomTabNavigator();

export function BottomTabNavigator({ tabs }: { tabs: Route[] }) {
  const preset = useTabOptionsPreset();

  return (
    <Tab.Navigator screenOptions={preset} UNSTABLE_router={tabRouter}>
      {tabs.map(
        ({ name, component }) =>
          component && <Tab.Screen key={name} name={name} component={component} />,
      )}
    </Tab.Navigator>
  );
}
