/** What the phone that the browser stands for answers. The sandbox panel decides. */
export async function askPhone(question: string): Promise<string> {
  try {
    const answer = await fetch(`/svc/phone/answers/${question}`);
    return answer.ok ? ((await answer.json()) as { answer: string }).answer : '';
  } catch {
    return '';
  }
}
