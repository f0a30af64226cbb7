import { useId, useRef } from 'react';
import type { ViewProps } from 'react-native';
import type { KeyPress } from '@/components/base/KeyPress';
import type { Option } from '../Option';

interface Options {
  data: Option[];
  /** Index of the highlighted option. */
  at: number;
  onMove: (at: number) => void;
  onChoose: () => void;
}

/** Milliseconds between typed letters that still belong to one word. */
const PAUSE = 700;

/** Keyboard control like in a browser's own lists: arrows, first and last, and the first letters of an option. */
export function useOptionKeys({ data, at, onMove, onChoose }: Options) {
  const listId = useId();
  const typed = useRef({ word: '', time: 0 });

  const find = (letter: string): number => {
    const now = Date.now();
    const word = (now - typed.current.time < PAUSE ? typed.current.word : '') + letter.toLowerCase();
    typed.current = { word, time: now };
    return data.findIndex(({ label }) => label.toLowerCase().startsWith(word));
  };

  const onKeyDown = (event: KeyPress) => {
    const { key } = event.nativeEvent;
    const last = data.length - 1;
    const places: Partial<Record<string, number>> = {
      ArrowDown: Math.min(at + 1, last),
      ArrowUp: Math.max(at - 1, 0),
      PageDown: Math.min(at + 5, last),
      PageUp: Math.max(at - 5, 0),
      Home: 0,
      End: last,
    };
    const isChosen = key === 'Enter' || (key === ' ' && Date.now() - typed.current.time > PAUSE);
    const next = places[key] ?? (key.length === 1 && !isChosen ? find(key) : -1);
    if (!isChosen && next < 0) return;
    event.preventDefault();
    if (isChosen) onChoose();
    else onMove(next);
  };

  return {
    listProps: {
      role: 'listbox',
      tabIndex: 0,
      'aria-activedescendant': `${listId}${at}`,
      onKeyDown,
    } as object as ViewProps,
    optionProps: (index: number) =>
      ({ id: `${listId}${index}`, role: 'option', 'aria-selected': index === at, tabIndex: -1 }) as const,
  };
}
