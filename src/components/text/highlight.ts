interface Chunk {
  text: string;
  isMatch: boolean;
}

interface Search {
  text: string;
  words: readonly string[];
  /** Words are plain text, not patterns. */
  isPlain?: boolean;
  /** Brings text and words into the form in which they are compared; it must keep every letter's place. */
  sanitize?: (text: string) => string;
}

const escaped = (word: string): string => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

function patternOf(word: string, isPlain: boolean): RegExp | undefined {
  try {
    return new RegExp(isPlain ? escaped(word) : word, 'gi');
  } catch {
    return undefined;
  }
}

/** The text in consecutive pieces, each a match of one of the words or none. */
export function highlight({ text, words, isPlain = true, sanitize = (it) => it }: Search): Chunk[] {
  const searched = sanitize(text);
  const isMatch = new Array<boolean>(text.length).fill(false);
  for (const word of words.filter(Boolean)) {
    const pattern = patternOf(sanitize(word), isPlain);
    for (const match of pattern ? searched.matchAll(pattern) : []) {
      isMatch.fill(true, match.index, match.index + match[0].length);
    }
  }

  const chunks: Chunk[] = [];
  for (let start = 0, at = 1; at <= text.length; at += 1) {
    if (at < text.length && isMatch[at] === isMatch[start]) continue;
    chunks.push({ text: text.slice(start, at), isMatch: isMatch[start] });
    start = at;
  }
  return chunks;
}
