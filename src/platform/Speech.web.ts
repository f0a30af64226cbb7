import { askPhone } from './browser/askPhone';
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

function listenInBrowser(locale: string, { onPartial, onResult, onEnd, onFail }: SpeechHearer): () => void {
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
    const last = results[results.length - 1];
    (last.isFinal ? onResult : onPartial)(last[0].transcript);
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
  const whileWanted =
    <Values extends unknown[]>(tell: (...values: Values) => void) =>
    (...values: Values) => {
      if (!isStopped) tell(...values);
    };
  const own: SpeechHearer = {
    onPartial: whileWanted(hearer.onPartial),
    onResult: whileWanted(hearer.onResult),
    onEnd: whileWanted(hearer.onEnd),
    onFail: whileWanted(hearer.onFail),
  };
  askPhone('speech').then((said) => {
    if (isStopped) return;
    if (said === 'as the browser' || said === '') {
      stop = listenInBrowser(locale, own);
      return;
    }
    if (said !== 'nothing') own.onResult(said);
    own.onEnd();
  });
  return () => {
    isStopped = true;
    stop();
  };
}
