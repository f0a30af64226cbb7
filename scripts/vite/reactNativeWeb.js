import { UIManager } from 'react-native-web';

export * from 'react-native-web';

// react-native-svg imports TurboModuleRegistry, which react-native-web doesn't have.
export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: (name) => {
    throw new Error(`${name} is a native module`);
  },
};

/**
 * Measures a view at once. The library's own method waits, which may force a layout of a screen that is covered by
 * then, and it measures every parent too.
 */
UIManager.measure = (view, callback) => {
  const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = view;
  const { left, top } = view.getBoundingClientRect();
  setTimeout(() => {
    if (view.isConnected) callback(offsetLeft, offsetTop, offsetWidth, offsetHeight, left, top);
  });
};
