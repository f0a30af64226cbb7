import { existsSync } from 'node:fs';
import type { SeenView } from './screen';

const FILES = 'file:///';

/** What a browser forgives and a phone does not: texts on their own, pictures that did not come with the app. */
export function faultsOf(views: SeenView[], folder: string): string[] {
  return views.flatMap(({ name, props, path }) => {
    if (name === 'RCTRawText') {
      return path.at(-1)!.name.endsWith('Text') ? [] : [`A text outside of <Text>: "${props.text}"`];
    }
    const sources = [props.source, props.src].flat() as ({ uri?: string } | undefined)[];
    return sources
      .map((source) => source?.uri ?? '')
      .filter((uri) => uri.startsWith(FILES) && !existsSync(folder + uri.slice(FILES.length)))
      .map((uri) => `A picture that is not in the bundle: ${uri}`);
  });
}

/** Of what the scripts log, React Native's own words about such faults. */
export const isFault = (warning: string): boolean => warning.startsWith('source.uri should not be');
