import { askSandbox } from './browser/askSandbox';
import type { SpeechHearer } from './SpeechTypes';

interface Heard {
  results: ArrayLike<ArrayLike<{ transcript: string }> & { isFinal: boolean }>;
}

interface Recogniser {
  lang: string;
  interimResults: boolean;
  onresult: (event: Heard) => void;
  onend: () => void;
  onerror: (event: { error: string }) => void;
  start(): void;
  abort(): void;
}

type Recognisers = Partial<Record<'SpeechRecognition' | 'webkitSpeechRecognition', new () => Recogniser>>;

function listenInBrowser(
  locale: string,
  { onPartial, onResult, onEnd, onFail }: Omit<SpeechHearer, 'onStart'>,
): () => void {
  const { SpeechRecognition, webkitSpeechRecognition } = window as Recognisers;
  const Recognition = SpeechRecognition ?? webkitSpeechRecognition;
  if (!Recognition) {
    onFail();
    return () => {};
  }
  const recogniser = new Recognition();
  recogniser.lang = locale;
  recogniser.interimResults = true;
  recogniser.onresult = ({ results }) => {
    const lastResult = results[results.length - 1];
    (lastResult.isFinal ? onResult : onPartial)(lastResult[0].transcript);
  };
  recogniser.onend = onEnd;
  // An end follows each error.
  recogniser.onerror = ({ error }) => {
    if (error !== 'no-speech') recogniser.onend = onFail;
  };
  recogniser.start();
  return () => recogniser.abort();
}

/**
 * Listens until the shopper has spoken. The returned function stops it. The sandbox panel can speak in the shopper's
 * place.
 */
export function listen(locale: string, hearer: SpeechHearer): () => void {
  let isStopped = false;
  let stop = () => {};
  const unlessStopped =
    <Values extends unknown[]>(tell: (...values: Values) => void) =>
    (...values: Values) => {
      if (!isStopped) tell(...values);
    };
  const ownHearer = {
    onPartial: unlessStopped(hearer.onPartial),
    onResult: unlessStopped(hearer.onResult),
    onEnd: unlessStopped(hearer.onEnd),
    onFail: unlessStopped(hearer.onFail),
  };
  askSandbox('speech').then((spokenText) => {
    if (isStopped) return;
    hearer.onStart();
    if (spokenText === 'as the browser' || spokenText === '') {
      stop = listenInBrowser(locale, ownHearer);
      return;
    }
    if (spokenText !== 'nothing') ownHearer.onResult(spokenText);
    ownHearer.onEnd();
  });
  return () => {
    isStopped = true;
    stop();
  };
}
