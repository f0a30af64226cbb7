import {
  type Concept,
  type ConceptCode,
  type CountryCode,
  concepts,
  countryCodes,
  isConceptCode,
} from '../../catalogue/concepts';
import type { Language, Text } from '../../catalogue/types';
import { fileName } from '../../pictures/pictureName';

/** A site's content in one language. */
export interface Edition {
  /** "zentoae": starts the keys of its items. */
  site: string;
  concept: Concept;
  country: CountryCode;
  language: Language;
  /** Host and path of the picture service. */
  pictures: string;
}

export function editionOf(site: string, language: Language, pictures: string): Edition | undefined {
  const concept = site.slice(0, -2);
  const country = countryCodes.find((code) => code === site.slice(-2));
  if (!isConceptCode(concept) || !country) return undefined;
  return { site, concept: concepts[concept as ConceptCode], country, language, pictures };
}

export const say = ({ language }: Edition, text: Text): string => text[language];

/** A picture in the content service's form. */
export const image = ({ pictures }: Edition, name: string, width: number, height: number) => ({
  defaultHost: pictures,
  endpoint: 'varnel',
  name: fileName(name, width, height),
});
