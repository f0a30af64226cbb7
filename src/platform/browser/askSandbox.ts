/** Answers of the simulated phone. The sandbox's panel decides them. */
export async function askSandbox(question: string): Promise<string> {
  try {
    const answer = await fetch(`/svc/phone/answers/${question}`);
    return answer.ok ? ((await answer.json()) as { answer: string }).answer : '';
  } catch {
    return '';
  }
}
