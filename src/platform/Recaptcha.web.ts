export interface RecaptchaClient {
  execute(action: string): Promise<string>;
}

async function request<Answer>(path: string, question: object): Promise<Answer> {
  const answer = await fetch(`/svc/recaptcha/${path}`, { method: 'POST', body: JSON.stringify(question) });
  if (!answer.ok) throw new Error('reCAPTCHA did not answer');
  return answer.json();
}

export const Recaptcha = {
  async fetchClient(siteKey: string): Promise<RecaptchaClient> {
    await request('clients', { siteKey });
    return {
      execute: async (action) => (await request<{ token: string }>('tokens', { siteKey, action })).token,
    };
  },
};
