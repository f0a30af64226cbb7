import { BackHandler } from 'react-native';

/** The phone's back button. */
export const BackButton = {
  /**
   * The latest listener gets a press first, and returns true when it has handled it. A press without a handler leaves
   * the app.
   */
  subscribe(listener: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
