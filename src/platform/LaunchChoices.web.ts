import { visit } from './browser/visit';

/** Country and language that were chosen for the app before it started. */
export const LaunchChoices = { get: () => visit.firstChoices };
