/**
 * A browser puts the caret behind a text that was rewritten while it was typed, a phone leaves it in place.
 * The caret stays as far from the end as it was, and never behind a separator, which could not be deleted.
 */
export function keepCaret(input: unknown, typed: string, written: string): void {
  const node = input as HTMLInputElement | null;
  if (written === typed || typeof node?.selectionStart !== 'number') return;
  const fromEnd = typed.length - node.selectionStart;
  // The input takes its new text when the event has been dealt with.
  queueMicrotask(() => {
    const place = Math.max(0, node.value.length - fromEnd);
    const isBehindSeparator = place < node.value.length && /\D/.test(node.value[place - 1] ?? '0');
    const caret = isBehindSeparator ? place - 1 : place;
    node.setSelectionRange(caret, caret);
  });
}
