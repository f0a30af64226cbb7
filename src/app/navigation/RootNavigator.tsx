import { NavigationContainer } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { Toast } from '@/components/notice/Toast';
import { NavigationService } from '@/navigation/NavigationService';
import { BackButton } from '@/platform/BackButton';
import { Logger } from '@/utils/Logger';
import { navigationTheme } from './navigationTheme';
import { RootRoutes } from './RootRoutes';

function goBack(): boolean {
  const { navigation } = NavigationService;
  if (!navigation?.canGoBack()) return false;
  navigation.goBack();
  return true;
}

/** The first change is only remembered: there is nothing before it to compare with. */
function useCloseOldToasts() {
  const screen = useRef<string>(undefined);
  return () => {
    const key = NavigationService.navigation?.getCurrentRoute()?.key;
    if (screen.current && key !== screen.current) Toast.screenChanged();
    screen.current = key;
  };
}

/** The one navigation container of the running root. */
export function RootNavigator({ direction }: { direction: 'ltr' | 'rtl' }) {
  const [colours] = useState(navigationTheme);
  const onStateChange = useCloseOldToasts();
  // Subscribed before the screens' listeners, because the latest listener gets a press first.
  useLayoutEffect(() => BackButton.subscribe(goBack), []);

  return (
    <NavigationContainer
      ref={NavigationService.setTopLevelNavigator}
      direction={direction}
      theme={colours}
      documentTitle={{ enabled: false }}
      onStateChange={onStateChange}
      onUnhandledAction={({ type }) => Logger.info(`No navigator took ${type}`)}
    >
      <RootRoutes />
    </NavigationContainer>
  );
}
