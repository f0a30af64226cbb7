import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { AboveTabs } from '@/components/toolbar/BottomInset';
import type { Route, Stack } from '@/navigation/routes/routeTable';
import { ScreenChange } from '@/platform/ScreenChange';
import { LazyScreen, loadMissingCode } from './LazyScreen';
import { TabNavigator } from './TabNavigator';

const Kit = createNativeStackNavigator<Record<string, object | undefined>>();

interface InnerParams {
  screen?: string;
  params?: InnerParams;
}

/** Waits for everything that the first screen of a route needs. */
export function loadRoute(routes: Pick<Route, 'name' | 'shows'>[], name = '', params: InnerParams = {}) {
  const { shows } = routes.find((route) => route.name === name) ?? routes[0];
  if (typeof shows === 'string') return loadMissingCode(shows);
  return loadRoute('tabs' in shows ? shows.tabs : shows.routes, params.screen, params.params);
}

/** Draws a stack of the route tables. */
export function StackNavigator({ stack }: { stack: Stack }) {
  return (
    <Kit.Navigator
      // Only a swipe from the edge leads back: pictures, maps and sliders are moved sideways, too.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false, ...stack.options }}
      layout={(props) => (
        <ScreenChange {...props} whenReady={(name, params) => loadRoute(stack.routes, name, params)} />
      )}
    >
      {stack.routes.map(({ name, shows, options, hidesTabs }) => (
        <Kit.Screen key={name} name={name} options={options}>
          {() =>
            hidesTabs ? (
              <AboveTabs value={false}>
                <RouteContent shows={shows} />
              </AboveTabs>
            ) : (
              <RouteContent shows={shows} />
            )
          }
        </Kit.Screen>
      ))}
    </Kit.Navigator>
  );
}

/** The screen or the navigator behind a route. */
export const RouteContent = memo(function RouteContent({ shows }: Pick<Route, 'shows'>) {
  if (typeof shows === 'string') return <LazyScreen screen={shows} />;
  return 'tabs' in shows ? <TabNavigator tabs={shows.tabs} /> : <StackNavigator stack={shows} />;
});
