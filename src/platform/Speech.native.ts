import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';
import type { SpeechHearer } from './SpeechTypes';

/** Kept after the end, because the text may come later: Android's recogniser works that way. */
let textSubscription: EmitterSubscription | undefined;

/** Listens until the shopper has spoken. The returned function stops it. */
export function listen(
  locale: string,
  { onStart, onPartial, onResult, onEnd, onFail }: SpeechHearer,
): () => void {
  const host = hostModule('SpeechRecognition');
  if (!host) {
    onFail();
    return () => {};
  }
  const emitter = new NativeEventEmitter(host);
  textSubscription?.remove();
  textSubscription = emitter.addListener('result', onResult);
  const subscriptions = [emitter.addListener('partial', onPartial), emitter.addListener('end', onEnd)];
  const start = host.start(locale);
  start.then(onStart, onFail);
  return () => {
    for (const subscription of subscriptions) subscription.remove();
    // Before the start has ended, there is nothing to stop yet.
    start.then(() => host.stop()).catch(() => {});
  };
}
