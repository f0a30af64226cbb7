/*
 * Shows the configured maintenance message, which is read at each render.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { ClosedShop } from './ClosedShop';

export const AppMaintenanceScreen = () => <ClosedShop text={ConfigHelper.getMaintenanceMessage} />;
