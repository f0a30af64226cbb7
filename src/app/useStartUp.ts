import { useEffect, useState } from 'react';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';
import { AppStateService } from './appState/AppStateService';
import { beginRun } from './appState/beginRun';
import { settingsRead } from './firstRequests';
import { listenOutside } from './listenOutside';
import { loadScreen } from './navigation/LazyScreen';

const report = (error: unknown): void => Logger.error('The start was incomplete', error);

/** Texts load even when other steps fail, because every page needs them. */
async function prepare(): Promise<void> {
  await settingsRead;
  await Promise.all([I18nService.init(), loadScreen('LaunchScreen').catch(report)]);
}

/** True once stored settings and the language's texts are there, without which nothing can be drawn. */
export function useStartUp(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    prepare()
      .catch(report)
      .finally(() => setReady(true));
  }, []);

  useEffect(() => {
    const end = beginRun();
    AppStateService.subscribe();
    return () => {
      end();
      AppStateService.unsubscribe();
    };
  }, []);

  // The country decides which links belong to this shop.
  useEffect(() => (isReady ? listenOutside() : undefined), [isReady]);
  return isReady;
}
