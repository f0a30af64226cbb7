/*
 * Gives the Broadleaf root its engine, which is always MonetateService.
 */
import type { Engine } from './Engine';
import { MonetateService } from './MonetateService.broadleaf';

export const engineOfRegion = async (): Promise<Engine> => MonetateService;
