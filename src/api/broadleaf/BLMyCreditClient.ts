import { heldClient } from './heldClient';

export const BLMyCreditClient = heldClient({ timeout: 'browse' });
