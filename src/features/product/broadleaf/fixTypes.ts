/** Fields that hold numbers, and numbers of stars. All others hold texts, flags or records. */
const NUMBERS = new Set(
  'amount averageRating displayOrder quantity rating remainingCutoffTimeInMinutes stock totalRatings 1 2 3 4 5'.split(
    ' ',
  ),
);

/**
 * The catalogue's services may write numbers as texts, and texts of digits as numbers. Changes the given response
 * itself.
 */
export function fixTypes<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  const record = answer as Record<string, unknown>;
  const isList = Array.isArray(answer);
  for (const [key, value] of Object.entries(record)) {
    if (typeof value === 'object') fixTypes(value);
    else if (!isList && NUMBERS.has(key)) record[key] = Number(value);
    else if (typeof value === 'number') record[key] = String(value);
  }
  return answer;
}
