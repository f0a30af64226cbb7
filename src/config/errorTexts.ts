import { PlatformUtils } from '@/platform/PlatformUtils';
import { isRecord } from '@/utils/isRecord';
import { mergeDeep } from '@/utils/mergeDeep';
import { setting, withPaths } from './accessor';
import { getValueBasedOnLanguage } from './reading';

interface ErrorTexts {
  en: string;
  ar: string;
}

type ErrorTable = Partial<Record<string, ErrorTexts>>;

const PATH = 'apiErrorMessages';

let builtIn: ErrorTable = {};

/** Loads the built-in texts later: there are many, and they are only needed after an error. */
export async function loadErrorTexts(): Promise<void> {
  builtIn = (await import('./presets/errorMessages/apiErrorMessages')).apiErrorMessages;
}

/** Error texts by code. Configured ones replace built-in ones, language by language. */
export const errorTable = withPaths(PATH, (): ErrorTable => {
  const configured = setting.raw(PATH);
  return mergeDeep(builtIn, isRecord(configured) ? configured : {});
});

/** Texts that end with the name of the phone's system. */
const FOR_OTHER_SYSTEMS = 'QRTPlatformException';
const SYSTEMS = { android: 'Android', ios: 'iOS' };

export const errorText = withPaths(PATH, (code: string): string => {
  const table = errorTable();
  const text = Object.hasOwn(table, code) ? getValueBasedOnLanguage(table[code]) : '';
  if (typeof text !== 'string') return '';
  return code === FOR_OTHER_SYSTEMS ? text + SYSTEMS[PlatformUtils.getPlatform()] : text;
});
