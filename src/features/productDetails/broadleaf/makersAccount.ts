import { ConfigHelper } from '@/config/ConfigHelper';

/** As whom, and in which language, the shop asks for what makers write. */
export function makersAccount(): { distributorId: string; language: string } {
  const { distributorId, language } = ConfigHelper.flexMediaConfig;
  return { distributorId, language: language || ConfigHelper.getLanguage() };
}
