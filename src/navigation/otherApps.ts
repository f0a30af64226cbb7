import { Linking } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UNSAFE } from '@/platform/openOtherApp';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { Logger } from '@/utils/Logger';
import { normaliseAddress } from './links/address';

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

/** Opens a path in a concept's own app. Where it isn't installed, its page in the phone's store opens. */
export async function navigateToBrand(path: string, concept: string): Promise<void> {
  const isOpen = await openExternalUrl(ConfigHelper.getUrlSchemeForConcept(concept) + path);
  if (!isOpen) await openExternalUrl(storeAddress(concept));
}
