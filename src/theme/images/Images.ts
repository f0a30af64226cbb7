import { getConceptName } from '@/config/build';
import type { ConceptImageKey } from './ConceptImageKey';
import { conceptImages } from './conceptImages';
import type { Picture } from './Picture';
import type { pictureSizes } from './pictureSizes';
import { pictureAt } from './pictures';

/** Files with another name than their picture. */
const files = {
  animatedTruck: 'truckPW.gif',
  // Other pictures have these names in other capitals, which some disks cannot tell apart.
  WALLET: 'walletCard',
  AlertIcon: 'reviewAlert',
  socialProofing: 'socialProofingImage',
  informationInfo: 'infoIcon',
} as const;

type SharedKey = keyof (typeof pictureSizes)['img'] | keyof typeof files;
export type ImageName = SharedKey | ConceptImageKey;

const shared = (name: string): Picture | undefined =>
  pictureAt(`img/${Object.hasOwn(files, name) ? files[name as keyof typeof files] : name}`);

/** Replaces a logo that the concept has no file for: by a picture of its name. */
function signature(name: string): Picture | undefined {
  if (!/logo|splash/i.test(name)) return undefined;
  return pictureAt(`img/${getConceptName()}${/Ar$|AR$/.test(name) ? 'AR' : 'EN'}`);
}

/** The concept's own picture, else the shared one. The newer design falls back on the older. */
export const imageNamed = (name: string): Picture | undefined =>
  conceptImages()[name as ConceptImageKey] ??
  shared(name) ??
  (name.includes('Revamp') ? imageNamed(name.replace('Revamp', '')) : signature(name));

/** Every picture that ships with the app, by name. For names made at run time there is `imageNamed`. */
export const Images = new Proxy({} as Readonly<Record<ImageName, Picture>>, {
  get: (_, name) => (typeof name === 'string' ? imageNamed(name) : undefined),
});
