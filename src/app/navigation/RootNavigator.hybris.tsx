import { rootRoutes } from '@/navigation/routes/rootRoutes';
import { AppContainer } from './AppContainer';
import { StackNavigator } from './StackNavigator';

const root = { routes: rootRoutes };

export function RootNavigator({ direction }: { direction: 'ltr' | 'rtl' }) {
  return (
    <AppContainer direction={direction}>
      <StackNavigator stack={root} />
    </AppContainer>
  );
}
