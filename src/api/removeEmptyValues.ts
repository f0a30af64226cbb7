const isNull = (value: unknown): boolean => value === null;

/** Removes null, or another sign for "nothing", from records and lists. Changes the given response itself. */
export function removeEmptyValues<Answer>(response: Answer, isEmpty = isNull): Answer {
  if (Array.isArray(response)) {
    let length = 0;
    for (const item of response) {
      if (!isEmpty(item)) response[length++] = removeEmptyValues(item, isEmpty);
    }
    response.length = length;
  } else if (typeof response === 'object' && response !== null) {
    const record = response as Record<string, unknown>;
    for (const key of Object.keys(record)) {
      if (isEmpty(record[key])) delete record[key];
      else removeEmptyValues(record[key], isEmpty);
    }
  }
  return response;
}
