import { useEffect, useState } from 'react';
import { loadPlaceDetails, type PlaceDetail, type PlaceSuggestion, suggestPlaces } from '@/api/placeSearch';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

const LEAST = 3;
const PAUSE = 300;

type State = 'idle' | 'searching' | 'found' | 'failed';

/** Suggests places for the typed text, and loads the chosen one. */
export function usePlaceSearch(onPick: (place: PlaceDetail) => void) {
  const [text, setText] = useState('');
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<State>('idle');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [pendingId, setPendingId] = useState<string>();
  const typedText = text.trim();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same again
  useEffect(() => {
    if (typedText.length < LEAST) {
      setState('idle');
      setSuggestions([]);
      return;
    }
    let isLate = false;
    setState('searching');
    const timer = setTimeout(
      () =>
        suggestPlaces(typedText).then(
          (places) => {
            if (isLate) return;
            setSuggestions(places);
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
  }, [typedText, attempt]);

  const [ignoreEarlier] = useState(lateResponseGuard);
  /** A second tap replaces the first. */
  async function pick(id: string): Promise<void> {
    const isCurrent = ignoreEarlier();
    setPendingId(id);
    const place = await loadPlaceDetails(id).catch(() => undefined);
    if (!isCurrent()) return;
    setPendingId(undefined);
    if (place) onPick(place);
    else setState('failed');
  }

  return {
    text,
    setText,
    state,
    suggestions,
    retry: () => setAttempt((count) => count + 1),
    /** The tapped place, while its details are loading. */
    pendingId,
    pick,
  };
}
