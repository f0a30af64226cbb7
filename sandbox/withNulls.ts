const addNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.length ? [null, ...value.map(addNulls)] : null;
  if (typeof value !== 'object' || value === null) return value === '' ? null : value;
  const entries = Object.entries(value).map(([key, field]) => [key, addNulls(field)]);
  return entries.length ? Object.fromEntries(entries) : null;
};

/** An answer with null for missing values, and with gaps in its lists. */
export async function withNulls(answer: Response): Promise<Response> {
  if (!answer.ok || !answer.headers.get('content-type')?.includes('json')) return answer;
  return Response.json(addNulls(await answer.json()), { status: answer.status, headers: answer.headers });
}
