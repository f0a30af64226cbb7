import { Linking } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UNSAFE } from '@/platform/openOtherApp';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { Logger } from '@/utils/Logger';
import { normaliseAddress } from './links/address';
import { NavigationNode } from './NavigationNode';

/** Opens an address outside the app. Resolves to false if nothing could open it. */
export async function openExternalUrl(url: string): Promise<boolean> {
  if (!url || UNSAFE.test(normaliseAddress(url))) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch (error) {
    Logger.info('No app opens this address', error);
    return false;
  }
}

/** The group's own address for its apps leads to the phone's store. */
function storeAddress(concept: string): string {
  const code = concept.toLowerCase();
  const phone = PlatformUtils.isIOS() ? 'ios' : 'android';
  return code in CONCEPT_NAMES ? `https://apps.varnelgroup.example/${phone}/${code}` : '';
}

/**
 * Opens a concept's own app: on its first screen for a menu entry, on a path otherwise. Where it isn't installed, its
 * page in the phone's store opens.
 */
export async function navigateToBrand(
  target: NavigationNode | string,
  concept: string = ConfigHelper.getConceptName(),
): Promise<void> {
  const isNode = target instanceof NavigationNode;
  const brand = isNode ? target.navigationData.replace('/', '') : concept;
  const scheme = ConfigHelper.getUrlSchemeForConcept(brand);
  if (!(await openExternalUrl(isNode ? scheme : scheme + target))) await openExternalUrl(storeAddress(brand));
}
