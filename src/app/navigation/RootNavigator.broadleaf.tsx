import { AppContainer } from './AppContainer';
import { SwitchNavigationProvider } from './broadleaf/SwitchNavigation';
import { SwitchView } from './broadleaf/SwitchView';

export function RootNavigator({ direction }: { direction: 'ltr' | 'rtl' }) {
  return (
    <SwitchNavigationProvider>
      <AppContainer direction={direction}>
        <SwitchView />
      </AppContainer>
    </SwitchNavigationProvider>
  );
}
