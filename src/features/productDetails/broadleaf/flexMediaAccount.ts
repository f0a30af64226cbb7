import { ConfigHelper } from '@/config/ConfigHelper';

/** Account and language for loading the manufacturers' texts. */
export function flexMediaAccount(): { distributorId: string; language: string } {
  const { distributorId, language } = ConfigHelper.flexMediaConfig;
  return { distributorId, language: language || ConfigHelper.getLanguage() };
}
