/** Services write numbers also as texts: "1,299.50". Undefined for everything that is no number, like "12,5". */
export function numberOf(json: unknown): number | undefined {
  const number =
    typeof json === 'string' && json.trim() ? Number(json.replace(/,(?=\d{3}(?!\d))/g, '')) : json;
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined;
}
