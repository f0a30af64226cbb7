/** A comma between groups of digits, also in "1,29,999" as India writes it. */
const GROUP_COMMA = /,(?=(?:\d\d,)*\d{3}(?!\d))/g;

/** Services write numbers also as texts: "1,299.50". Undefined for everything that is no number, like "12,5". */
export function numberOf(json: unknown): number | undefined {
  const number = typeof json === 'string' && json.trim() ? Number(json.replace(GROUP_COMMA, '')) : json;
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined;
}
