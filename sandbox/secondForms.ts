import { off } from './service';
import type { World } from './world';

/**
 * Some answers may come in either of two forms: under another name, as text instead of a number, one thing in place of
 * a list. Services send the form that is named first, and with this switch at the commerce gateway the other one.
 * SECOND_FORMS=1 turns it on for every visitor, a test run for instance.
 */
export const secondFormsSwitch = off('secondForms', 'Services send the second of two allowed forms');

export const inSecondForm = (world: World): boolean =>
  (world.settingsOf('commerce').switches.secondForms ?? (process.env.SECOND_FORMS ? 'on' : 'off')) === 'on';
