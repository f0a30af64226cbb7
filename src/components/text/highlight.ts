interface Chunk {
  text: string;
  isMatch: boolean;
}

const escaped = (word: string): string => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** The text in consecutive pieces, each a match of one of the words or none. */
export function highlight(text: string, words: readonly string[]): Chunk[] {
  const isMatch = new Array<boolean>(text.length).fill(false);
  for (const word of words.filter(Boolean)) {
    for (const match of text.matchAll(new RegExp(escaped(word), 'gi'))) {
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
