import { useEffect, useState } from 'react';
import { I18nService } from '@/i18n/I18nService';
import { AppStateService } from './appState/AppStateService';
import { listenForBackExit } from './appState/listenForBackExit';
import { logFailure, settingsRead } from './firstRequests';
import { listenOutside } from './listenOutside';
import { loadScreen } from './navigation/LazyScreen';

/** Texts load even when other steps fail, because every page needs them. */
async function prepare(): Promise<void> {
  await settingsRead;
  await Promise.all([I18nService.init(), loadScreen('LaunchScreen').catch(logFailure)]);
}

/** True once stored settings and the language's texts are there, without which nothing can be drawn. */
export function useStartUp(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    prepare()
      .catch(logFailure)
      .finally(() => setReady(true));
  }, []);

  useEffect(() => {
    const stopListening = listenForBackExit();
    AppStateService.subscribe();
    return () => {
      stopListening();
      AppStateService.unsubscribe();
    };
  }, []);

  // The country decides which links belong to this shop.
  useEffect(() => (isReady ? listenOutside() : undefined), [isReady]);
  return isReady;
}
