import { Logger } from './Logger';

/**
 * The place of what a feature still to come will do. Until then it answers as given here, says so once while one
 * develops, and `npm run placeholders` lists it. Whoever builds the feature calls it directly instead.
 */
export function stillToCome<Args extends unknown[], Answer>(
  feature: string,
  what: string,
  meanwhile: (...args: Args) => Answer,
): (...args: Args) => Answer {
  let wasSaid = false;
  return (...args) => {
    if (__DEV__ && !wasSaid) {
      wasSaid = true;
      Logger.error(`Still to come with ${feature}: ${what}`);
    }
    return meanwhile(...args);
  };
}
