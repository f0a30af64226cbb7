const PATIENCE = 10_000;

/** The one way to the kits of other companies that a phone's host app carries. */
export async function askKit<Answer>(kit: string, operation: string, ...facts: unknown[]): Promise<Answer> {
  const answer = await fetch(`/svc/kits/${kit}`, {
    method: 'POST',
    signal: AbortSignal.timeout(PATIENCE),
    body: JSON.stringify({ operation, facts }),
  });
  if (!answer.ok) throw new Error(`${kit} did not answer`);
  return (await answer.json()) as Answer;
}
