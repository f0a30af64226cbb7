import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { rootSwitch, type SwitchStackTo } from '@/navigation/broadleaf/rootSwitch';
import { RouteNames } from '@/navigation/RouteNames';
import { Logger } from '@/utils/Logger';

interface StackData {
  /** The current top-level tree. */
  stack: string;
  /** The first screen inside it, when it is not the usual one. */
  initialRouteName?: string;
}

export interface SwitchNavigation {
  stackData: StackData;
  switchStackTo: SwitchStackTo;
}

export const SwitchNavigationContext = createContext<SwitchNavigation>({
  stackData: { stack: RouteNames.splash },
  switchStackTo: () => {},
});

const names = new Set<string>(Object.values(RouteNames));

interface Props extends PropsWithChildren {
  initialStack?: string;
}

/** Holds which top-level tree is shown. */
export function SwitchNavigationProvider({ initialStack = RouteNames.splash, children }: Props) {
  const [stackData, setStackData] = useState<StackData>({ stack: initialStack });
  const value = useMemo<SwitchNavigation>(
    () => ({
      stackData,
      switchStackTo(stack, initialRouteName) {
        if (names.has(stack)) setStackData({ stack, initialRouteName });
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

/** Gives a screen the switch as the prop `switchNavigation`. */
export function withSwitchNavigation<Props extends object>(
  Screen: ComponentType<Props & { switchNavigation: SwitchNavigation }>,
): ComponentType<Props> {
  return (props) => <Screen {...props} switchNavigation={useSwitchNavigation()} />;
}
