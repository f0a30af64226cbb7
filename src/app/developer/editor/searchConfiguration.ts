type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Entries whose path contains the text, and their parents. Each keeps its whole value. */
export function searchConfiguration(fields: Fields, text: string, prefix = ''): Fields {
  const searchText = text.toLowerCase();
  return Object.fromEntries(
    Object.entries(fields).filter(([key, value]) => {
      const path = prefix ? `${prefix}.${key}` : key;
      if (path.toLowerCase().includes(searchText)) return true;
      return isFields(value) && Object.keys(searchConfiguration(value, text, path)).length > 0;
    }),
  );
}
