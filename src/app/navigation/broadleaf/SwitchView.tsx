import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useEffect, useRef } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { rootRoutes } from '@/navigation/routes/rootRoutes';
import { tellKit } from '@/platform/OutsideKit';
import { ScreenChange } from '@/platform/ScreenChange';
import { loadRoute, RouteContent } from '../StackNavigator';
import { useSwitchNavigation } from './SwitchNavigation';

const Kit = createNativeStackNavigator<Record<string, object | undefined>>();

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
export function SwitchView() {
  const { stackData } = useSwitchNavigation();
  const switches = useRef({ stackData, count: 0 });
  if (switches.current.stackData !== stackData) {
    switches.current = { stackData, count: switches.current.count + 1 };
  }
  const { name, shows } = rootRoutes.find((route) => route.name === stackData.stack) ?? rootRoutes[0];

  return (
    <Kit.Navigator
      screenOptions={{ headerShown: false }}
      layout={(props) => (
        <ScreenChange {...props} whenReady={(screen, params) => loadRoute(rootRoutes, screen, params)} />
      )}
    >
      <Kit.Screen
        key={name}
        name={name}
        navigationKey={String(switches.current.count)}
        initialParams={stackData.initialRouteName ? { screen: stackData.initialRouteName } : undefined}
        layout={name === 'app' ? ({ children }) => <Captured>{children}</Captured> : undefined}
      >
        {() => <RouteContent shows={shows} />}
      </Kit.Screen>
    </Kit.Navigator>
  );
}
