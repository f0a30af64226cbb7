/*
 * Turns a delivery promise into response fields, adding the minutes left until cutoff.
 */
import { minutesToCutoff, type Promised } from '../../delivery/promise';

export const estimateRecord = ({ message, date }: Promised) => ({
  deliveryEstimateMessage: message,
  formattedDeliveryDate: date,
  remainingCutoffTimeInMinutes: minutesToCutoff(),
});
