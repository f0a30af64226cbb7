import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useEffect, useLayoutEffect, useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { rootSwitch } from '@/navigation/broadleaf/rootSwitch';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';
import { rootRoutes } from '@/navigation/routes/rootRoutes';
import { tellKit } from '@/platform/OutsideKit';
import { ScreenChange } from '@/platform/ScreenChange';
import { Logger } from '@/utils/Logger';
import { loadRoute, RouteContent } from './StackNavigator';

const Kit = createNativeStackNavigator<Record<string, object | undefined>>();

interface Tree {
  stack: RouteKey;
  /** The first screen, when it is not the usual one. */
  screen?: RouteKey;
  switchCount: number;
}

/** Product analytics records only the screens of the open shop, and only while it is switched on. */
function Captured({ children }: { children: ReactElement }) {
  useEffect(() => {
    if (!ConfigHelper.isPostHogModuleEnabled()) return undefined;
    const { captureScreenEvents, captureTouchEvent } = ConfigHelper.getPostHogSessionTrackingConfig();
    tellKit('ProductAnalytics', 'startCapture', { captureScreenEvents, captureTouchEvent });
    return () => tellKit('ProductAnalytics', 'stopCapture');
  }, []);
  return children;
}

/** Shows the top-level tree. Every switch draws a new one. */
export function RootRoutes() {
  const [{ stack, screen, switchCount }, setTree] = useState<Tree>({ stack: 'splash', switchCount: 0 });
  useLayoutEffect(() => {
    rootSwitch.current = (nextStack, nextScreen) => {
      if (!NavigationService.isRootRoute(nextStack)) Logger.warn(`"${nextStack}" stack does not exist`);
      else {
        setTree((tree) => ({ stack: nextStack, screen: nextScreen, switchCount: tree.switchCount + 1 }));
      }
    };
    return () => {
      rootSwitch.current = undefined;
    };
  }, []);
  const { name, shows } = rootRoutes.find((route) => route.name === stack) ?? rootRoutes[0];

  return (
    <Kit.Navigator
      screenOptions={{ headerShown: false }}
      layout={(props) => (
        <ScreenChange {...props} whenReady={(route, params) => loadRoute(rootRoutes, route, params)} />
      )}
    >
      <Kit.Screen
        key={name}
        name={name}
        navigationKey={String(switchCount)}
        initialParams={screen && { screen }}
        layout={name === 'app' ? ({ children }) => <Captured>{children}</Captured> : undefined}
      >
        {() => <RouteContent shows={shows} />}
      </Kit.Screen>
    </Kit.Navigator>
  );
}
