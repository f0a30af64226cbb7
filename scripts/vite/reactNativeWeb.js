// react-native-svg asks for TurboModuleRegistry, which react-native-web does not offer.
export * from 'react-native-web';

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: (name) => {
    throw new Error(`${name} is a native module`);
  },
};
