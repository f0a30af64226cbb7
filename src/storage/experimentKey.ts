import { ConfigHelper } from '@/config/ConfigHelper';

/** An experiment runs for one concept in one country, and so do its stored outcomes. */
export const experimentKey = (key: string): string => `${ConfigHelper.getSiteId()}_${key}`;
