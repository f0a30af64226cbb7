import { ConfigHelper } from '@/config/ConfigHelper';

const joined = (...options: string[]): { options?: string } => {
  const wanted = options.filter(Boolean).join(',');
  return wanted ? { options: wanted } : {};
};

/** The groups of fields that each product call asks for. */
export const productOptions = {
  whole(): { options?: string } {
    const { extendedProdRef } = ConfigHelper.getPdpOptionsForApiParams();
    return ConfigHelper.isAddOptionKeyValueInProductApi() ? joined(extendedProdRef) : {};
  },
  static(isEnhancedSimplifiedPDPEnabled = false): { options?: string } {
    const { staticFull, extendedProdRef, qrtGrouppedClass } = ConfigHelper.getPdpOptionsForApiParams();
    return joined(staticFull, extendedProdRef, isEnhancedSimplifiedPDPEnabled ? qrtGrouppedClass : '');
  },
  dynamic: (): { options?: string } => joined(ConfigHelper.getPdpOptionsForApiParams().dynamicFull),
};
