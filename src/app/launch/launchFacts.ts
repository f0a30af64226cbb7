import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { isAppUpdated } from './isAppUpdated';
import { STEP_FLAGS, STEPS, type Step } from './steps';

/** Facts that decide which screen opens first. */
export interface LaunchFacts {
  done: Record<Step, boolean>;
  /** The address of the department that the app opens on; empty before one is chosen. */
  department: string;
  isDepartmentExpired: boolean;
  isThemeSupport: boolean;
  isAppUpdated: boolean;
  isIOS: boolean;
  offersAreas: boolean;
  offersStoreStock: boolean;
}

/** Steps that a build for one country in one language leaves out. */
const BYPASSED: Step[] = ['countryLanguage', 'uspWalkThrough', 'featureOnBoarding'];

const isBypassed = (step: Step): boolean =>
  !isHybris && BYPASSED.includes(step) && ConfigHelper.shouldBypassCountryLanguageSelection();

export const isStepDone = async (step: Step): Promise<boolean> =>
  isBypassed(step) || Boolean(await LocalStorage.get(STEP_FLAGS[step]));

/**
 * Time from which the chosen department no longer holds, in milliseconds since 1970. Choices without a time have
 * expired.
 */
async function getStickyDeptExpiry(): Promise<number> {
  const chosenAt = (await LocalStorage.get<number>(Keys.deptSelectedTimeStamp)) ?? 0;
  return Math.max(chosenAt, 0) + ConfigHelper.getStickyDepartmentTimestamp();
}

const isDepartmentExpired = async (): Promise<boolean> =>
  ConfigHelper.isStickyDepartmentEnabled() && Date.now() >= (await getStickyDeptExpiry());

export async function readLaunchFacts(): Promise<LaunchFacts> {
  const [done, department, isExpired, isUpdated] = await Promise.all([
    Promise.all(STEPS.map(async (step) => [step, await isStepDone(step)] as const)),
    LocalStorage.get<string>(Keys.defaultDepartment),
    isDepartmentExpired(),
    isAppUpdated(),
  ]);
  return {
    done: Object.fromEntries(done) as Record<Step, boolean>,
    department: department ?? '',
    isDepartmentExpired: isExpired,
    isThemeSupport: ConfigHelper.isThemeSupport,
    isAppUpdated: isUpdated,
    isIOS: PlatformUtils.isIOS(),
    offersAreas: ConfigHelper.shouldEnableAreaSelection(),
    offersStoreStock: ConfigHelper.isStoreStockOnboardScreenDisplayed(),
  };
}
