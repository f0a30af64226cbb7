import type { SavedCard } from '../catalogue/shoppers';
import { type World, worldState } from '../world';
import type { Card } from './cards';

/** Banks' answers to a payment, chosen by the last digit of the security code. */
const ANSWERS = [
  'paid',
  'asks who it is',
  'declined',
  'no funds',
  'on hold',
  'answer lost after placing',
  'answer lost before',
  'last piece gone',
  'slot gone',
  'error',
] as const;

export type BankAnswer = (typeof ANSWERS)[number];

export const bankAnswerTo = (cvv: string): BankAnswer => ANSWERS[Number(cvv.at(-1))] ?? 'paid';

/** A typed card. The gateway stores the bank's future answer, but neither number nor code. */
export interface TypedCard extends Omit<Card, 'version' | 'isDefault'> {
  holder: string;
  answer?: BankAnswer;
}

const tokensIn = worldState('card tokens', () => new Map<string, TypedCard>());

const BEGINNINGS: [RegExp, SavedCard['network']][] = [
  [/^3[47]/, 'amex'],
  [/^(?:588845|440647|440795|446404|968201|968208)/, 'mada'],
  [/^4/, 'visa'],
  [/^5/, 'mastercard'],
];

function hasCheckDigit(number: string): boolean {
  const sum = [...number].reverse().reduce((total, digit, at) => {
    const value = Number(digit) * (at % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return /^\d{15,16}$/.test(number) && sum % 10 === 0;
}

interface Typed {
  number: string;
  holder: string;
  /** Year and month, two digits each. */
  expiry: string;
  cvv?: string;
}

/** Gives a typed card a token; undefined if its data can't be right. */
export function tokenise(world: World, { number, holder, expiry, cvv }: Typed): TypedCard | undefined {
  const network = BEGINNINGS.find(([beginning]) => beginning.test(number))?.[1];
  const [, year, month] = /^(\d\d)(\d\d)$/.exec(expiry) ?? [];
  const expires = new Date(2000 + Number(year), Number(month), 1);
  if (!network || !hasCheckDigit(number) || !holder || !(expires.getTime() > Date.now())) return undefined;
  const card: TypedCard = {
    token: crypto.randomUUID(),
    bin: number.slice(0, 6),
    lastDigits: number.slice(-4),
    network,
    // The last day of its month.
    expires: new Date(expires.getTime() - 1),
    holder,
    answer: cvv ? bankAnswerTo(cvv) : undefined,
  };
  tokensIn(world).set(card.token, card);
  return card;
}

/** A token can pay once. */
export const forgetTyped = (world: World, token = ''): boolean => tokensIn(world).delete(token);

export const findTyped = (world: World, token = ''): TypedCard | undefined => tokensIn(world).get(token);
