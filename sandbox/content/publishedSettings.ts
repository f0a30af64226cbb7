import { worldState } from '../world';

/** Settings that editors publish while the sandbox runs, over those of the configuration document. */
export const publishedSettingsOf = worldState('published settings', (): Record<string, unknown> => ({}));
