import { NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';
import type { SpeechHearer } from './SpeechTypes';

/** Listens until the shopper has spoken. The returned function stops it. */
export function listen(locale: string, { onPartial, onResult, onEnd, onFail }: SpeechHearer): () => void {
  const host = hostModule('SpeechRecognition');
  if (!host) {
    onFail();
    return () => {};
  }
  const emitter = new NativeEventEmitter(host);
  const subscriptions = [
    emitter.addListener('partial', onPartial),
    emitter.addListener('result', onResult),
    emitter.addListener('end', onEnd),
  ];
  host.start(locale).catch(onFail);
  return () => {
    for (const subscription of subscriptions) subscription.remove();
    host.stop().catch(() => {});
  };
}
