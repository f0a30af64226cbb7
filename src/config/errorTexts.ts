import { PlatformUtils } from '@/platform/PlatformUtils';
import { JSONUtils } from '@/utils/JSONUtils';
import { reads, setting } from './accessor';
import { getValueBasedOnLanguage, isRecord } from './reading';

interface ErrorTexts {
  en: string;
  ar: string;
}

type ErrorTable = Partial<Record<string, ErrorTexts>>;

const PATH = 'apiErrorMessages';

let builtIn: ErrorTable = {};

/** The built-in texts are many, and nobody needs them before something went wrong: they follow the app. */
export async function loadErrorTexts(): Promise<void> {
  builtIn = (await import('./presets/errorMessages/apiErrorMessages')).apiErrorMessages;
}

/** The texts of errors by code: the configured ones lie over the built-in ones, down to single languages. */
export const errorTable = reads(PATH, (): ErrorTable => {
  const configured = setting(PATH);
  return JSONUtils.mergeDeep(builtIn, isRecord(configured) ? configured : {});
});

/** Its text ends with the system of the phone. */
const FOR_OTHER_SYSTEMS = 'QRTPlatformException';
const SYSTEMS = { android: 'Android', ios: 'iOS' };

export const errorText = reads(PATH, (code: string): string => {
  const table = errorTable();
  const text = Object.hasOwn(table, code) ? getValueBasedOnLanguage(table[code]) : '';
  if (typeof text !== 'string') return '';
  return code === FOR_OTHER_SYSTEMS ? text + SYSTEMS[PlatformUtils.getPlatform()] : text;
});
