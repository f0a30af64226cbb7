import { createContext, type PropsWithChildren, useContext, useLayoutEffect, useMemo, useState } from 'react';
import { rootSwitch, type SwitchStackTo } from '@/navigation/broadleaf/rootSwitch';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';
import { Logger } from '@/utils/Logger';

interface StackData {
  /** The current top-level tree. */
  stack: RouteKey;
  /** The first screen inside it, when it is not the usual one. */
  initialRouteName?: RouteKey;
}

export interface SwitchNavigation {
  stackData: StackData;
  switchStackTo: SwitchStackTo;
}

const SwitchNavigationContext = createContext<SwitchNavigation>({
  stackData: { stack: 'splash' },
  switchStackTo: () => {},
});

/** Holds the top-level tree that is shown. */
export function SwitchNavigationProvider({ children }: PropsWithChildren) {
  const [stackData, setStackData] = useState<StackData>({ stack: 'splash' });
  const value = useMemo<SwitchNavigation>(
    () => ({
      stackData,
      switchStackTo(stack, initialRouteName) {
        if (NavigationService.isRootRoute(stack)) setStackData({ stack, initialRouteName });
        else Logger.warn(`"${stack}" stack does not exist`);
      },
    }),
    [stackData],
  );

  useLayoutEffect(() => {
    rootSwitch.current = value.switchStackTo;
    return () => {
      rootSwitch.current = undefined;
    };
  }, [value]);

  return <SwitchNavigationContext.Provider value={value}>{children}</SwitchNavigationContext.Provider>;
}

export const useSwitchNavigation = (): SwitchNavigation => useContext(SwitchNavigationContext);
