import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import { findAnyCart } from '../cart/carts';
import type { Language } from '../catalogue/types';
import { type Attempt, answerAttempt, findAttempt } from '../payment/attempts';
import { INSTALMENTS } from '../payment/waysToPay';
import { off, page, type SandboxEnv, type Service } from '../service';
import { amountText, payPage } from './payPage';

/** The page that continues a payment. Banks add the return address to their own parameters. */
export const pageOf = (pages: string, { id, kind, back }: Attempt, language: Language): string =>
  `${pages}/${kind === 'card' ? 'bank' : kind}/${id}?language=${language}&back=${encodeURIComponent(back)}`;

const ANSWERS = {
  approve: 'approved',
  refuse: 'refused',
  'time out': 'expired',
  cancel: 'cancelled',
} as const;

const t = {
  en: {
    approve: 'Approve',
    refuse: 'Refuse',
    'time out': 'Let it time out',
    cancel: 'Cancel',
    wait: 'One moment…',
    parts: (count: number, amount: string) => `${count} payments of ${amount}`,
    dates: 'The first today, the others each month. There is no interest and no fee.',
  },
  ar: {
    approve: 'موافقة',
    refuse: 'رفض',
    'time out': 'تركها حتى تنتهي المهلة',
    cancel: 'إلغاء',
    wait: 'لحظة من فضلك…',
    parts: (count: number, amount: string) => `${count} دفعات، كل منها ${amount}`,
    dates: 'الأولى اليوم، والباقي كل شهر، بدون فوائد أو رسوم.',
  },
};

const languageOf = (c: Context<SandboxEnv>): Language =>
  (c.req.query('language') ?? c.req.query('lang')) === 'ar' ? 'ar' : 'en';

interface Look {
  title: string;
  colour: string;
  question: Record<Language, string>;
  /** The outcomes as messages to the app, for a page that doesn't send the shopper back. */
  words?: Record<keyof typeof ANSWERS, string>;
}

const LOOKS: Record<Exclude<Attempt['kind'], 'card'>, Look> = {
  bank: {
    title: 'Nordan Bank',
    colour: '#123c69',
    question: { en: 'Do you want to pay this?', ar: 'هل تريد دفع هذا المبلغ؟' },
  },
  paypal: {
    title: 'PayPal',
    colour: '#1546a0',
    question: { en: 'Pay with your balance?', ar: 'هل تريد الدفع من رصيدك؟' },
  },
  tabby: {
    title: 'Tabby',
    colour: '#0b7a5b',
    question: { en: 'Pay this in parts, without interest?', ar: 'هل تريد الدفع على أجزاء بدون فوائد؟' },
    words: { approve: 'authorized', refuse: 'rejected', 'time out': 'rejected', cancel: 'close' },
  },
  tamara: {
    title: 'Tamara',
    colour: '#8a4b7d',
    question: { en: 'Split this into payments?', ar: 'هل تريد تقسيم المبلغ على دفعات؟' },
  },
};

/** A bank's or provider's page, where the payment is approved, refused or cancelled. */
function payingPage([name, { title, colour, question, words }]: [string, Look]): Service {
  const switches = name === 'bank' ? [off('untitled', 'Its page has no title')] : [];
  return page(name, title, switches, (app: Hono<SandboxEnv>) => {
    const withAttempt =
      (answer: (c: Context<SandboxEnv>, attempt: Attempt) => Response | Promise<Response>) =>
      (c: Context<SandboxEnv>) => {
        const attempt = findAttempt(c.var.world, c.req.param('attempt'));
        return attempt ? answer(c, attempt) : c.notFound();
      };
    // The provider's explanation, for shoppers who only look.
    app.get('/info', (c) => {
      const { country = 'ae', price = '0' } = c.req.query();
      const part = amountText(Number(price) / INSTALMENTS, country);
      const language = languageOf(c);
      return c.html(
        payPage(
          { title, brand: title, colour, language },
          html`<h1>${t[language].parts(INSTALMENTS, part)}</h1>
            <p>${t[language].dates}</p>`,
        ),
      );
    });
    app.get(
      '/:attempt',
      withAttempt((c, { id, amount, cart, owner }) => {
        const country = findAnyCart(c.var.world, [cart], owner)?.country ?? 'ae';
        const language = languageOf(c);
        const button = (answer: keyof typeof ANSWERS, look = '') =>
          html`<button class="${look}" name="answer" value="${answer}" data-testid="${answer}">
            ${t[language][answer]}
          </button>`;
        return c.html(
          payPage(
            { title: c.var.isOn('untitled') ? '' : title, brand: title, colour, language },
            html`<small>${question[language]}</small>
              <div class="amount">${amountText(amount, country)}</div>
              <form method="post" action="/pages/${name}/${id}?language=${language}">
                ${button('approve', 'main')} ${button('refuse')} ${button('time out')} ${button('cancel')}
              </form>`,
          ),
        );
      }),
    );
    app.post(
      '/:attempt',
      withAttempt(async (c, attempt) => {
        const { answer } = (await c.req.parseBody()) as { answer: keyof typeof ANSWERS };
        if (!Object.hasOwn(ANSWERS, answer)) return c.body(null, 400);
        answerAttempt(c.var.world, attempt, ANSWERS[answer]);
        if (!words) return c.redirect(`${attempt.back}?attempt=${attempt.id}`, 303);
        const language = languageOf(c);
        return c.html(
          payPage(
            { title, brand: title, colour, language },
            t[language].wait,
            `<script>parent.postMessage('${words[answer]}', '*')</script>`,
          ),
        );
      }),
    );
  });
}

export const paymentPages: Service[] = Object.entries(LOOKS).map(payingPage);
