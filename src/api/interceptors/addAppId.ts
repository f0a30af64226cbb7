import { ConfigHelper } from '@/config/ConfigHelper';
import type { CallConfig } from '../ApiClient';

const hasAppId = (fields: unknown): boolean =>
  typeof fields === 'object' && fields !== null && 'appId' in fields;

/** The Hybris back end wants to know the app in every call. Some calls name it in their body. */
export function addAppId(config: CallConfig): void {
  // A repeated call has it, by then perhaps in an encoded body.
  if (config._retry || hasAppId(config.params) || hasAppId(config.data)) return;
  config.params = { ...config.params, appId: ConfigHelper.getAppId() };
}
