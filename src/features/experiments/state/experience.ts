import type { MonetateAppAction } from '@/models/MonetateJson';
import type { AppRoot } from '@/root';
import type { MonetateResponse } from '../models/MonetateResponse';
import type { CustomVariable } from '../services/customVariables';
import type { ABTestRequest } from '../services/experienceRequests';
import type { ABTestSlotNode } from '../vocabulary';
import { findActionFor, findAppAction } from './decisions';

export type Slot = (typeof ABTestSlotNode)[keyof typeof ABTestSlotNode];
/** Texts, colours and numbers that editors have set up with a slot. */
export type Settings = Record<string, unknown> | null;

/** The page or the test itself, and how the caller wants to hear the result. */
export interface ExperienceRequest {
  abTestData?: ABTestRequest;
  pageName?: string;
  customVariables?: readonly CustomVariable[];
  callback?: () => void;
}

interface Decisions {
  slots: readonly Slot[];
  answer: MonetateResponse;
  /** Actions that matter for the row. */
  appActions: MonetateAppAction[];
}

/** Reads a decision. `undefined` means that there is none, and the old value stays. */
export type Rule<Value> = (decisions: Decisions, off: Value) => Value | undefined;

/** Tells whether this shopper sees the slot's change. */
export const isVisible = <Off extends boolean | null>(
  { slots: [slot], appActions }: Decisions,
  off: Off,
): boolean | Off => findAppAction(slot, appActions)?.visible ?? off;

export const settingsOf: Rule<Settings> = ({ slots: [slot], appActions }, off) =>
  findAppAction(slot, appActions)?.metadata[0] ?? off;

/** The settings, unless the shopper isn't to see the change. */
export const shownSettings: Rule<Settings> = (decisions, off) => {
  const [slot] = decisions.slots;
  const isHidden =
    isVisible(decisions, true) === false || findActionFor(slot, decisions.answer)?.isControl === true;
  return isHidden ? off : settingsOf(decisions, off);
};

export interface Experience<Value = unknown, Request extends string = string> {
  /** The action that asks. Rows with the same one share an answer. Without one, other code sets the value. */
  request?: Request;
  slots: readonly Slot[];
  rule: Rule<Value>;
  /** The value until the engine has decided, and when it fails. */
  off: Value;
  /** The page to ask about, unless the caller names another. */
  page?: string;
  /** Only decisions for these pages count, because the slot appears on several. */
  onlyPages?: readonly string[];
  /** A special request, where the engine has one. */
  send?: (payload: ExperienceRequest) => Promise<MonetateResponse>;
  root?: AppRoot;
  /** Keeps the stored value after a failure, and after an answer that decides nothing. */
  keepsOnFailure?: boolean;
  /** Tells analytics which variant the shopper has seen. */
  isImpressionTracked?: boolean;
  /** Further effects of a decision. */
  follow?: (value: Value, answer: MonetateResponse) => void;
}

/** Keeps the name of a row's request as a literal type. */
export const experience = <Value, const Request extends string = never>(
  row: Experience<Value, Request>,
): Experience<Value, Request> => row;

/** A change that the shopper sees or not. */
export const toggle = <const Request extends string = never>(
  slot: Slot,
  row: Partial<Experience<boolean, Request>>,
): Experience<boolean, Request> => ({ slots: [slot], rule: isVisible, off: false, ...row });

/** The same for a change that the configuration decides about until the engine does: it is null until then. */
export const toggleOrSetting = <const Request extends string = never>(
  slot: Slot,
  row: Partial<Experience<boolean | null, Request>>,
): Experience<boolean | null, Request> => ({ slots: [slot], rule: isVisible, off: null, ...row });
