import { rootRoutes } from '@/navigation/routes/rootRoutes';
import { StackNavigator } from './StackNavigator';

const root = { routes: rootRoutes };

/** The top-level stack. */
export const RootRoutes = () => <StackNavigator stack={root} />;
