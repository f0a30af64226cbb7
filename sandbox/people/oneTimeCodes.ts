import { sendMessage } from '../messages/messages';
import { choice } from '../service';
import { type World, worldState } from '../world';

const MINUTE = 60_000;
const LIFE = 5 * MINUTE;
/** Longer, because an accepted code is sent again with the registration. */
const LIFE_AFTER_CHECK = 30 * MINUTE;
const MOST_SENT = 4;
const MOST_WRONG = 3;

/** Seconds until the next code may be requested. */
export const RESEND_AFTER = 30;

export const codeSwitch = choice('codes', 'One-time codes', 'work', 'expire at once', 'are used up');

interface Code {
  value: string;
  expiresAt: number;
  sent: number;
  wrong: number;
  isAccepted: boolean;
}

export type CodeCheck = 'right' | 'wrong' | 'expired' | 'too many';

const ledgerOf = worldState('one-time codes', () => new Map<string, Code>());

const settingOf = (world: World): string | undefined => world.settingsOf('commerce').switches[codeSwitch.key];

const newCode = (length: number): string =>
  String(crypto.getRandomValues(new Uint32Array(1))[0] % 10 ** length).padStart(length, '0');

interface Sending {
  length?: number;
  /** Address that gets the code instead of the number itself. */
  to?: string;
}

/** The codes that prove a mobile number, the same at both back ends. Numbers have their dialling code. */
export const codesOf = (world: World) => {
  const ledger = ledgerOf(world);
  return {
    /** False once the number has had too many. */
    send(number: string, { length = 5, to = `+${number}` }: Sending = {}): boolean {
      const previousCode = ledger.get(number);
      const sent = (previousCode?.sent ?? 0) + 1;
      if (sent > MOST_SENT || settingOf(world) === 'are used up') return false;
      const life = settingOf(world) === 'expire at once' ? 0 : LIFE;
      const value = newCode(length);
      ledger.set(number, { value, expiresAt: Date.now() + life, sent, wrong: 0, isAccepted: false });
      sendMessage(world, to, `Your verification code is ${value}`);
      return true;
    },
    check(number: string, value: string): CodeCheck {
      const code = ledger.get(number);
      if (!code) return 'wrong';
      if (code.wrong >= MOST_WRONG) return 'too many';
      if (code.expiresAt <= Date.now()) return 'expired';
      if (code.value !== value) {
        code.wrong += 1;
        return code.wrong >= MOST_WRONG ? 'too many' : 'wrong';
      }
      if (!code.isAccepted) code.expiresAt = Date.now() + LIFE_AFTER_CHECK;
      code.isAccepted = true;
      return 'right';
    },
    /** Tells whether a code was accepted, for the registration that follows. */
    wasAccepted(number: string, value?: string): boolean {
      const code = ledger.get(number);
      return Boolean(code?.isAccepted && code.expiresAt > Date.now() && (value ?? code.value) === code.value);
    },
  };
};
