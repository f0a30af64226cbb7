import { AppContainer } from './AppContainer';
import { SwitchView } from './broadleaf/SwitchView';

export function RootNavigator({ direction }: { direction: 'ltr' | 'rtl' }) {
  return (
    <AppContainer direction={direction}>
      <SwitchView />
    </AppContainer>
  );
}
