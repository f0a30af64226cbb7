import { heldClient } from './heldClient';

export const BLBrowseClient = heldClient({ timeout: 'browse' });
