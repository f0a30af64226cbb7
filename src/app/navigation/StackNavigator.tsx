import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import type { Route, Stack } from '@/navigation/routes/routeTable';
import { LazyScreen } from './LazyScreen';
import { TabNavigator } from './TabNavigator';

const Kit = createNativeStackNavigator<Record<string, object | undefined>>();

/** Draws a stack of the route tables. */
export function StackNavigator({ stack }: { stack: Stack }) {
  return (
    <Kit.Navigator screenOptions={{ headerShown: false, ...stack.options }}>
      {stack.routes.map(({ name, shows, options }) => (
        <Kit.Screen key={name} name={name} options={options}>
          {() => <Shown shows={shows} />}
        </Kit.Screen>
      ))}
    </Kit.Navigator>
  );
}

/** The screen or the navigator behind a route. */
export const Shown = memo(function Shown({ shows }: Pick<Route, 'shows'>) {
  if (typeof shows === 'string') return <LazyScreen screen={shows} />;
  return 'tabs' in shows ? <TabNavigator tabs={shows.tabs} /> : <StackNavigator stack={shows} />;
});
