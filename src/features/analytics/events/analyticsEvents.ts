import { pageEvents } from './pageEvents';
import { reportEvents } from './reportEvents';
import { shopperEvents } from './shopperEvents';
import { shoppingEvents } from './shoppingEvents';

/** Every event by the name under which features report it. */
export const analyticsEvents = { ...pageEvents, ...shoppingEvents, ...shopperEvents, ...reportEvents };

export type AnalyticsEvents = typeof analyticsEvents;
