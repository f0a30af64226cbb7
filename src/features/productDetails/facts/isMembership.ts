import { ConfigHelper } from '@/config/ConfigHelper';

/** The shop's paid membership: nothing of it travels, and no store has it. */
export const isMembership = (...codes: (string | undefined)[]): boolean =>
  codes.includes(ConfigHelper.getCrestleProductId());
