import { BuildConfig } from '@/platform/BuildConfig';
import { ApiClient } from '../ApiClient';
import { AUTHORIZATION_HEADER } from '../HeaderConstants';

interface Completion {
  choices?: { message?: { content?: string } }[];
}

const NOTHING = 'No suggestions available';
const PATIENCE = 30_000;

/** Texts written by a language model. */
export const LLMRepository = {
  /** A failure is the HTTP client's own. */
  async getAIGeneratedComments(prompt: string, model: string): Promise<string> {
    const client = new ApiClient({ baseUrl: BuildConfig.LLM_BASE_URL, requestTimeout: PATIENCE });
    const key = BuildConfig.LLM_API_KEY;
    const { data } = await client.call<Completion>({
      url: `engines/${encodeURIComponent(model)}/chat/completions`,
      method: 'post',
      headers: key ? { [AUTHORIZATION_HEADER]: key } : {},
      data: { model, messages: [{ role: 'user', content: prompt }] },
    });
    return data.choices?.[0]?.message?.content || NOTHING;
  },
};
