import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';
import { westernDigits } from './digits';
import { hasCheckDigit } from './hasCheckDigit';
import { MOBILE_PATTERNS } from './phonePatterns';

const HIDDEN = '…';

/** Looked for in names that were split into lower-case words. */
const SECRET_NAME = new RegExp(
  [
    'token|passw|passcode|secret|credential|authori[sz]ation|cookie|signature|csrf',
    // A basket's guid opens a guest's basket, so it counts as a secret.
    String.raw`\b(?:api|auth|private) ?key|\bsecurity ?code|\bsession ?id|\bcard ?(?:number|no)\b|\bguid\b`,
    // A PIN code is an address's postal code.
    String.raw`\b(?:pin(?! ?code)|otp|pwd|cvv|cvc|pan|params|query)\d?\b`,
  ].join('|'),
);

const PERSON_NAME =
  /\be ?mail|\bphone|\bmobile(?: number\b| no\b|$)|\b(?:first|last|full|display|user|customer) name\b|\baddress|\bbirth/;
const EMAIL = /[^\s"'<>:;,/=&?]+(?:@|%40)(?!\dx\b)[^\s"'<>:;,/=&?]+/g;

const countries = Object.keys(COUNTRY_FACTS) as CountryCode[];
const mobileNumberOf = (country: CountryCode): string =>
  MOBILE_PATTERNS[country].source.replace(/^\^(?:0\?)?|\$$/g, '');

/**
 * Numbers of more than eight digits are written with a 0 in front, often in groups. Unlike a date's, the first group has at
 * least three digits.
 */
const nationalNumbers = countries
  .filter((country) => COUNTRY_FACTS[country].phoneNumberLength > 8)
  .map((country) => mobileNumberOf(country).replaceAll('\\d', String.raw`(?:[\s-]?\d)`));

/** A code of two digits also begins dates and ids, so only mobile numbers count behind it. */
const numbersWithCode = countries.map((country) => {
  const { isdCode, phoneNumberLength } = COUNTRY_FACTS[country];
  return isdCode + (isdCode.length > 2 ? `\\d{${phoneNumberLength}}` : mobileNumberOf(country));
});

/** Phone numbers with a plus sign, in the national form (050 123 4567), or with a dialling code that we serve. */
const PHONE = new RegExp(
  [
    String.raw`(?:\+|%2B|\b00)\d[\d\s()-]{6,}\d`,
    String.raw`\b(?=0\d\d)0(?:${nationalNumbers.join('|')})\b`,
    String.raw`\b(?:${numbersWithCode.join('|')})\b`,
  ].join('|'),
  'g',
);

const wordsOf = (name: string): string =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/[_-]+/g, ' ')
    .trim()
    .toLowerCase();

const isSecretName = (name: string): boolean => SECRET_NAME.test(wordsOf(name));
/** A gift card's PIN code is secret too: one beside a card, or one that is no postal code. */
const isCardPin = (name: string, value: unknown, around: string): boolean =>
  /\bpin ?code\b/.test(wordsOf(name)) &&
  (!/^\W*[1-9]\d{5}(?!\d)/.test(String(value)) || /\bcard\b/.test(wordsOf(around)));
const isHiddenName = (name: string): boolean => isSecretName(name) || PERSON_NAME.test(wordsOf(name));

/** `password: `, `"accessToken":"`, `token%3D` … */
const NAME_BEFORE_VALUE =
  /(?<![\w-])((?:(?:api|auth|private|card|security) )?[\w-]+)\\*["']?\s*(?:[=:]|%3[AD])\s*/gi;
/** Unquoted values may contain blanks. They end with the line or at the next value. */
const VALUE = /\\+"[\s\S]*?\\+"|"(?:[^"\\]|\\.)*"?|'(?:[^'\\]|\\.)*'?|\[[^\]]*\]?|\{[^}]*\}?|[^&,}\n"']+/y;

function hideNamedValues(text: string): string {
  let clean = '';
  let copiedUntil = 0;
  for (const match of text.matchAll(NAME_BEFORE_VALUE)) {
    if (match.index < copiedUntil) continue;
    const start = match.index + match[0].length;
    VALUE.lastIndex = start;
    const value = VALUE.exec(text)?.[0] ?? '';
    if (!value || !(isSecretName(match[1]) || isCardPin(match[1], value, text))) continue;
    clean += text.slice(copiedUntil, start) + HIDDEN;
    copiedUntil = start + value.length;
  }
  return clean + text.slice(copiedUntil);
}

/** Checks length and check digit, so that order numbers and times stay readable. */
const isCardNumber = (digits: string): boolean => /^[2-9]\d{12,18}$/.test(digits) && hasCheckDigit(digits);

/** Card numbers may be in groups, and beside other numbers. */
function hideCardNumber(run: string): string {
  const groups = westernDigits(run).match(/\d+/g) ?? [];
  const holdsCard = groups.some((_, first) =>
    groups.slice(first, first + 19).some((_, more) => {
      return isCardNumber(groups.slice(first, first + more + 1).join(''));
    }),
  );
  return holdsCard ? HIDDEN : run;
}

const scrubPlainText = (text: string): string =>
  hideNamedValues(
    text
      // Addresses keep only host and path. The body of a form reads like a query.
      .replace(/:\/\/[^\s"/@]+@/g, '://')
      .replace(/(:\/\/[^\s"?#]*)[?#][^\s"]*/g, '$1')
      .replace(/(?:[?#]|%3F)[\w.%[\]-]{1,64}(?:=|%3D)[^\s"]*/gi, '')
      .replace(/(?<![\w.%-])[\w.%[\]-]{1,64}=[^\s"&]{0,999}&[^\s"]*/g, HIDDEN)
      .replace(/\b(otp|pin(?! code)|cvv|cvc)\b([^\d\n]{1,12})\d{3,8}\b/gi, `$1$2${HIDDEN}`)
      .replace(/\b(bearer)\s+[\w.~+/-]+=*/gi, `$1 ${HIDDEN}`)
      .replace(/\b([Bb]asic|BASIC)\s+(?=\S+[\dA-Z=])[\w+/-]{8,}=*/g, `$1 ${HIDDEN}`)
      .replace(/\beyJ[\w-]{8,}(?:\.[\w-]*)*/g, HIDDEN)
      // Long runs of mixed letters and digits are keys, not words.
      .replace(/(?<![\w-])(?=[\w-]*\d)(?=[\w-]*[a-z])(?=[\w-]*[A-Z])[\w-]{40,}/g, HIDDEN)
      .replace(EMAIL, HIDDEN)
      .replace(PHONE, HIDDEN),
  ).replace(/[\d٠-٩](?:[ \u00a0-]*[\d٠-٩]){12,}/g, hideCardNumber);

function scrubText(text: string, depth: number): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(scrub(JSON.parse(text), depth + 1));
    } catch {
      // Only looks like JSON.
    }
  }
  return scrubPlainText(text);
}

const scrubNumber = (value: number): unknown => {
  const digits = String(value);
  return isCardNumber(digits) || digits.replace(PHONE, '') === '' ? HIDDEN : value;
};

/** A copy for logs, reports and events, without secrets, card numbers, query texts and personal data. */
export function scrub(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return scrubText(value, depth);
  if (typeof value === 'number') return scrubNumber(value);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (value instanceof Error) return scrubText(`${value.name}: ${value.message}`, depth);
  if (depth > 4) return HIDDEN;
  if (Array.isArray(value)) {
    const [first, second] = value;
    const isHiddenPair =
      value.length === 2 &&
      typeof first === 'string' &&
      (isHiddenName(first) || isCardPin(first, second, ''));
    if (isHiddenPair) return [first, HIDDEN];
    return value.slice(0, 50).map((item) => scrub(item, depth + 1));
  }
  // A switch such as `isTokenized` reveals nothing.
  const names = Object.keys(value).join(' ');
  const facts = Object.entries(value).map(([name, item]) => {
    const hasValue = Boolean(item) && typeof item !== 'boolean';
    const isHidden = hasValue && (isHiddenName(name) || isCardPin(name, item, names));
    return { name, item, isHidden };
  });
  const isPerson = facts.some(({ name, isHidden }) => isHidden && PERSON_NAME.test(wordsOf(name)));
  return Object.fromEntries(
    facts.map(({ name, item, isHidden }) => [
      scrubPlainText(name),
      isHidden || (isPerson && wordsOf(name) === 'name' && item) ? HIDDEN : scrub(item, depth + 1),
    ]),
  );
}
