import { NavigationService } from '@/navigation/NavigationService';
import { onBoarding } from '@/navigation/routes/onBoarding';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { loadScreen } from '../navigation/LazyScreen';
import { readLaunchFacts } from './launchFacts';
import { closedStack } from './launchStacks';
import type { StartRule } from './StartRule';
import { startRules } from './startRules';
import { STEP_FLAGS, type Step } from './steps';

/** The next open step of the first launch, else the app itself. */
export async function prepareNextStartScreen(): Promise<StartRule> {
  const facts = await readLaunchFacts();
  const rule = startRules.find(({ when }) => when(facts))!;
  if (rule.forgetsDepartment) await LocalStorage.set(LocalStorageKeys.defaultDepartment, '');
  return rule;
}

async function loadAhead(route: string): Promise<void> {
  const shows = onBoarding.routes.find(({ name }) => name === route)?.shows ?? 'HomeScreen';
  // A screen that could not be loaded offers to try again itself.
  if (typeof shows === 'string') await loadScreen(shows).catch(() => {});
}

/** Replaces all open screens, so that the shopper can't go back to a finished step. */
export async function openStartScreen({ opens }: StartRule): Promise<void> {
  await loadAhead(opens);
  // The shop may have closed meanwhile: the screen that says so stays.
  if (closedStack()) return;
  if (opens === 'app') NavigationService.navigationToScreen('app');
  else NavigationService.navigationToScreen('onBoarding', { screen: opens });
}

export const openNextStartScreen = async (): Promise<void> => openStartScreen(await prepareNextStartScreen());

/** Marks a step of the first launch as finished, and opens the next. */
export async function finishStep(step: Step): Promise<void> {
  await LocalStorage.set(STEP_FLAGS[step], true);
  await openNextStartScreen();
}
