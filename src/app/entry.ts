/*
 * Starts the app. The first import sends the early requests while the other modules are still to
 * be evaluated, so it must stay on top; the loaders are provided before the root is registered.
 */
import './firstRequests';
import { AppRegistry, LogBox } from 'react-native';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { screenCode } from '@/navigation/screenCode';
import { appName } from './appName';
import { CrashBoundary } from './CrashBoundary';
import { loadScreen } from './navigation/LazyScreen';
import { Root } from './Root';

LogBox.ignoreAllLogs();
screenCode.provide(loadScreen);
quickAddSheet.provide(() => import('@/features/productDetails/quickAdd/AddToBasketModal'));
AppRegistry.registerComponent(appName, () => CrashBoundary.wrap(Root));
