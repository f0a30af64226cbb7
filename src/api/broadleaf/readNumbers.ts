/** Fields that the app calculates with. The services may write them as texts. */
const NUMBERS: readonly string[] = [
  'amount',
  'averageRating',
  'displayOrder',
  'entryNumber',
  'itemAdjustmentQuantity',
  'loyaltyPoints',
  'maximumReturnableQuantity',
  'openQuantity',
  'priority',
  'quantity',
  'rating',
  'stock',
  'subTotal',
  'totalRatings',
  'version',
];

/** Turns these fields into numbers where they are texts. Changes the given response itself. */
export function readNumbers<Answer>(response: Answer): Answer {
  if (typeof response !== 'object' || response === null) return response;
  const record = response as Record<string, unknown>;
  for (const [name, value] of Object.entries(record)) {
    const isNumber = typeof value === 'string' && value.trim() !== '' && !Number.isNaN(Number(value));
    if (isNumber && NUMBERS.includes(name)) record[name] = Number(value);
    else readNumbers(value);
  }
  return response;
}
