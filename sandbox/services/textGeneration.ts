import { choice, service } from '../service';

interface Question {
  model?: string;
  messages?: { role: string; content: string }[];
}

const isArabic = (text: string): boolean => /[\u0600-\u06ff]/.test(text);

/** The prompt's subject stands in quotes. */
const subjectOf = (prompt: string): string | undefined => /["“«']([^"”»']{3,80})["”»']/.exec(prompt)?.[1];

function write(prompt: string): string {
  const subject = subjectOf(prompt);
  const lines = isArabic(prompt)
    ? [
        `${subject ?? 'المنتج'} كما توقعت، والجودة ممتازة.`,
        'وصل الطلب في الموعد والتغليف جيد.',
        'أنصح به لمن يبحث عن قيمة مقابل السعر.',
      ]
    : [
        `${subject ?? 'The product'} is just as I expected, and the quality is great.`,
        'It arrived on time and was well packed.',
        'Good value for money. I would buy it again.',
      ];
  return lines.map((line, at) => `${at + 1}. ${line}`).join('\n');
}

const error = (message: string) => ({ error: { message, type: 'invalid_request_error' } });

/** A language model's chat completions. A page cannot keep the key: here none is asked for. */
export const textGeneration = service(
  'textGeneration',
  'Text generation',
  [choice('answer', 'Writes', 'suggestions', 'nothing')],
  (app) => {
    app.post('/engines/:model/chat/completions', async (c) => {
      const { model, messages = [] } = await c.req.json<Question>();
      if (model !== c.req.param('model')) return c.json(error('The path names another model'), 400);
      const prompt = messages.at(-1)?.content;
      if (!prompt) return c.json(error('There is no message to answer'), 400);
      const content = write(prompt);
      const isSilent = c.var.setting('answer') === 'nothing';
      return c.json({
        id: `chatcmpl-${crypto.randomUUID()}`,
        object: 'chat.completion',
        created: Math.floor(Date.now() / 1000),
        model,
        choices: isSilent
          ? []
          : [{ index: 0, message: { role: 'assistant', content }, finish_reason: 'stop' }],
      });
    });
  },
);
