import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { AboveTabs } from '@/components/toolbar/LowerEdge';
import type { Route, Stack } from '@/navigation/routes/routeTable';
import { ScreenChange } from '@/platform/ScreenChange';
import { LazyScreen, loadMissingCode } from './LazyScreen';
import { TabNavigator } from './TabNavigator';

const Kit = createNativeStackNavigator<Record<string, object | undefined>>();

interface Inside {
  screen?: string;
  params?: Inside;
}

/** Waits for everything that the first screen of a route needs. */
export function whenReady(routes: Pick<Route, 'name' | 'shows'>[], name = '', params: Inside = {}) {
  const { shows } = routes.find((route) => route.name === name) ?? routes[0];
  if (typeof shows === 'string') return loadMissingCode(shows);
  return whenReady('tabs' in shows ? shows.tabs : shows.routes, params.screen, params.params);
}

/** Draws a stack of the route tables. */
export function StackNavigator({ stack }: { stack: Stack }) {
  return (
    <Kit.Navigator
      // Only a swipe from the edge leads back: pictures, maps and sliders are moved sideways, too.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false, ...stack.options }}
      layout={(drawn) => (
        <ScreenChange {...drawn} whenReady={(name, params) => whenReady(stack.routes, name, params)} />
      )}
    >
      {stack.routes.map(({ name, shows, options, hidesTabs }) => (
        <Kit.Screen key={name} name={name} options={options}>
          {() =>
            hidesTabs ? (
              <AboveTabs value={false}>
                <Shown shows={shows} />
              </AboveTabs>
            ) : (
              <Shown shows={shows} />
            )
          }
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
