/*
 * Builds the `options` parameter of the product calls from configured field groups. The groups are
 * read from the configuration at each call, so nothing is cached here.
 */
import { ConfigHelper } from '@/config/ConfigHelper';

/**
 * Empty groups are skipped, so 'A', '' and 'B' give 'A,B'. If none is left, the `options` key is
 * absent rather than empty.
 */
const joinOptions = (...options: string[]): { options?: string } => {
  const optionList = options.filter(Boolean).join(',');
  return optionList ? { options: optionList } : {};
};

/** The groups of fields that each product call asks for. */
export const productOptions = {
  whole(): { options?: string } {
    const { extendedProdRef } = ConfigHelper.getPdpOptionsForApiParams();
    return ConfigHelper.isAddOptionKeyValueInProductApi() ? joinOptions(extendedProdRef) : {};
  },
  static(isEnhancedSimplifiedPDPEnabled = false): { options?: string } {
    const { staticFull, extendedProdRef, qrtGrouppedClass } = ConfigHelper.getPdpOptionsForApiParams();
    return joinOptions(staticFull, extendedProdRef, isEnhancedSimplifiedPDPEnabled ? qrtGrouppedClass : '');
  },
  dynamic: (): { options?: string } => joinOptions(ConfigHelper.getPdpOptionsForApiParams().dynamicFull),
};
