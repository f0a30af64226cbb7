import { heldClient } from './heldClient';

export const BLCustomerClient = heldClient({ timeout: 'customer' });
