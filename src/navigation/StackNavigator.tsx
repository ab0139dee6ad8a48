/*
 * Turns a list of routes into a native stack with shared presets, layout and router. A route's
 * options are a function here, called with the translator and the colours, so that titles and
 * styles follow the language and the theme.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';

import { screenLayout } from '@framework/assembly/AppNavigation';
import { stackRouter } from '@framework/core/navigation/routers';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { Route } from './routes/types';
import { getContentStyle, useStackOptionsPreset } from './useStackOptionsPreset';

const Stack = createNativeStackNavigator();

/**
 * `memo` compares `routes` by identity, so the caller should keep the same array until a route
 * changes.
 */
export const StackNavigator = memo(function StackNavigator({ routes }: { routes: Route[] }) {
  const preset = useStackOptionsPreset();
  const { t } = useLocale();
  const { colors } = useTheme();
  // Worked out once here and passed to the options of each route that has them.
  const contentStyle = getContentStyle(colors);

  return (
    <Stack.Navigator
      screenOptions={preset}
      screenLayout={screenLayout}
      UNSTABLE_router={stackRouter}
    >
      {routes.map(({ name, component, options, initialParams, getId }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={initialParams}
          getId={getId}
          options={
            options && (({ navigation }) => options({ navigation, t, colors, contentStyle }))
          }
        />
      ))}
    </Stack.Navigator>
  );
});
