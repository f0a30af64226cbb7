import { useEffect, useState } from 'react';
import { type PlaceDetail, type PlaceSuggestion, placeDetails, suggestPlaces } from '@/api/placeSearch';
import { singleFlight } from '@/utils/singleFlight';

const LEAST = 3;
const PAUSE = 300;

type State = 'idle' | 'searching' | 'found' | 'failed';

/** Suggests places while one types, and looks up the one that is picked. */
export function usePlaceSearch(onPick: (place: PlaceDetail) => void) {
  const [text, setText] = useState('');
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<State>('idle');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const typed = text.trim();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same again
  useEffect(() => {
    if (typed.length < LEAST) {
      setState('idle');
      setSuggestions([]);
      return;
    }
    let isLate = false;
    setState('searching');
    const timer = setTimeout(
      () =>
        suggestPlaces(typed).then(
          (found) => {
            if (isLate) return;
            setSuggestions(found);
            setState('found');
          },
          () => !isLate && setState('failed'),
        ),
      PAUSE,
    );
    return () => {
      isLate = true;
      clearTimeout(timer);
    };
  }, [typed, attempt]);

  const [pick] = useState(() =>
    singleFlight(async (id: string, hand: typeof onPick) => {
      try {
        const place = await placeDetails(id);
        if (place) hand(place);
        else setState('failed');
      } catch {
        setState('failed');
      }
    }),
  );
  return {
    text,
    setText,
    state,
    suggestions,
    retry: () => setAttempt((count) => count + 1),
    pick: (id: string) => pick(id, onPick),
  };
}
