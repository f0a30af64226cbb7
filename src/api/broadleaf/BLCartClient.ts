import { heldClient } from './heldClient';

export const BLCartClient = heldClient({ timeout: 'cart' });
