import { ConfigRepository } from './ConfigRepository';

export const ConfigLoader = {
  /** Only the address counts; host apps still hand over the rest. */
  loadConfig: (_country: unknown, _concept: unknown, _environment: unknown, address: string) =>
    ConfigRepository.getConfigData(address),
  getVersionData: ConfigRepository.getVersionData,
  getUserCountryConfig: ConfigRepository.getUserCountryConfig,
};
