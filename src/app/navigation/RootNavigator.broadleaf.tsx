import { AppContainer } from './AppContainer';
import { RootRouteSwitch } from './broadleaf/RootRouteSwitch';

export function RootNavigator({ direction }: { direction: 'ltr' | 'rtl' }) {
  return (
    <AppContainer direction={direction}>
      <RootRouteSwitch />
    </AppContainer>
  );
}
