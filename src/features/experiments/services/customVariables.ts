import { ConfigHelper } from '@/config/ConfigHelper';
import { Device } from '@/platform/Device';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { codeBundleId } from '@/utils/codeBundleId';

/** A list, because a variable may appear twice. */
export interface CustomVariable {
  variable: string;
  value: unknown;
}

export const variable = (name: string, value: unknown): CustomVariable => ({ variable: name, value });

/** "4.12.0" and "v_7" become one number, by which experiences are limited to newer apps. */
const buildAsNumber = (): number =>
  Number(Device.appVersion.replaceAll('.', '') + codeBundleId.replaceAll('_', ''));

/** Facts about the app in every request. */
export const commonVariables = (): CustomVariable[] => [
  variable('Country', ConfigHelper.getCountryCode()),
  variable('Language', ConfigHelper.getLanguage()),
  variable('platform', PlatformUtils.isIOS() ? 'iOS' : 'ANDROID'),
  variable('appversion', Device.appVersion),
  ...(isHybris ? [] : [variable('buildNumber', Device.buildNumber)]),
  variable('appIdCodepushId', buildAsNumber()),
  variable('codePushId', codeBundleId),
];

/** Facts for requests about whole pages of the Broadleaf root. */
export const getPageExperienceVariables = (): CustomVariable[] =>
  commonVariables().filter(({ variable }) => variable !== 'appIdCodepushId');
