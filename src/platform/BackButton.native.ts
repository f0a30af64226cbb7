import { BackHandler } from 'react-native';

/** The phone's back button. */
export const BackButton = {
  /**
   * The latest listener hears a press first; one that answers true has dealt with it. A press that nobody
   * deals with leaves the app.
   */
  subscribe(listener: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
