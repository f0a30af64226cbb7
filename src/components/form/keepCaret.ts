const isOwn = (letter: string | undefined): boolean => letter !== undefined && /[\p{L}\p{N}]/u.test(letter);

/** Position of the caret in the formatted text: the same number of letters and digits follow it as in the typed one. */
export function caretIn(written: string, typed: string, caret: number): number {
  let behind = [...typed.slice(caret)].filter(isOwn).length;
  let place = written.length;
  while (behind > 0) if (isOwn(written[--place])) behind -= 1;
  // Right behind a separator, the delete key would do nothing.
  while (place > 0 && !isOwn(written[place - 1])) place -= 1;
  return place;
}

/** Puts the caret back: browsers move it to the end when typed text is reformatted. Phones leave it in place. */
export function keepCaret(input: unknown, typed: string, written: string, hasSeparators: boolean): void {
  const node = input as HTMLInputElement | null;
  const caret = node?.selectionStart;
  if (!node || written === typed || typeof caret !== 'number') return;
  const place = hasSeparators
    ? caretIn(written, typed, caret)
    : Math.max(0, written.length - typed.length + caret);
  // The input gets its new text only after this event.
  queueMicrotask(() => node.setSelectionRange(place, place));
}
