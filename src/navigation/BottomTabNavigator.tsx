/*
 * Builds the bottom tabs from a list of routes. Each tab's screen is wrapped in a `Scene`, which
 * conceals it while another tab is in front, so visited tabs can stay mounted.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { tabRouter } from '@framework/core/navigation/routers';
import { Concealable } from '@framework/platform/Concealable';

import type { Route } from './routes/types';
import { useTabOptionsPreset } from './useTabOptionsPreset';

const Tab = createBottomTabNavigator();

interface SceneProps {
  route: { key: string };
  children: ReactNode;
}

/** A browser only stacks the tabs, which would leave those behind within the keyboard's reach. */
function Scene({ route, children }: SceneProps) {
  // The selector returns a boolean, so a scene renders again only when it comes to the front or
  // leaves it, not on each change of the state.
  const isBehind = useNavigationState(({ routes, index }) => routes[index]?.key !== route.key);
  return (
    <Concealable isConcealed={isBehind} style={styles.scene}>
      {children}
    </Concealable>
  );
}

/**
 * The navigator calls this as a plain function. `Scene` uses a hook, so it must be rendered as a
 * component.
 */
const sceneLayout = (props: SceneProps) => <Scene {...props} />;

export function BottomTabNavigator({ tabs }: { tabs: Route[] }) {
  const preset = useTabOptionsPreset();

  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={preset}
      screenLayout={sceneLayout}
      UNSTABLE_router={tabRouter}
    >
      {tabs.map(({ name, component }) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
