import { UIManager } from 'react-native-web';

export * from 'react-native-web';

// react-native-svg asks for TurboModuleRegistry, which react-native-web does not offer.
export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: (name) => {
    throw new Error(`${name} is a native module`);
  },
};

/**
 * Looks at a view as soon as it has changed. The library itself waits, and by then a covered screen may be laid out only
 * to be measured; it also asks every view around this one for its place.
 */
UIManager.measure = (view, callback) => {
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = view;
  const { left, top } = view.getBoundingClientRect();
  setTimeout(() => {
    if (view.isConnected) callback(offsetLeft, offsetTop, offsetWidth, offsetHeight, left, top);
  });
};
