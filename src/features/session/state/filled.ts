/** An answer that says nothing is a failure. */
export async function filled<Answer extends object>(answer: Promise<Answer>): Promise<Answer> {
  const body = await answer;
  if (Object.keys(body ?? {}).length === 0) throw new Error('The answer is empty');
  return body;
}
