import { NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';
import type { SpeechHearer } from './SpeechTypes';

/** Listens until the shopper has spoken. Gives the way to stop. */
export function listen(locale: string, { onPartial, onResult, onEnd }: SpeechHearer): () => void {
  const host = hostModule('SpeechRecognition');
  if (!host) {
    onEnd();
    return () => {};
  }
  const emitter = new NativeEventEmitter(host);
  const own = [
    emitter.addListener('partial', onPartial),
    emitter.addListener('result', onResult),
    emitter.addListener('end', onEnd),
  ];
  host.start(locale).catch(onEnd);
  return () => {
    for (const subscription of own) subscription.remove();
    host.stop().catch(() => {});
  };
}
