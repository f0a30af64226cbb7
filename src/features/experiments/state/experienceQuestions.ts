/*
 * Turns the experience table into the questions that the app puts to the engine. Rows with the
 * same request are joined, so one answer is read once for each of them by `decide`; the values
 * then go to the store, to the rows' `follow` effects and to the caller. `decidedAlong` applies
 * the same reading to an answer that was fetched for something else.
 */
import type { ActionCreatorWithPayload, UnknownAction } from '@reduxjs/toolkit';
import { appRoot } from '@/root';
import { MonetateResponse } from '../models/MonetateResponse';
import { RecommendationsService } from '../services/RecommendationsService';
import { hasDecided } from './decisions';
import type { Experience, ExperienceRequest } from './experience';
import { experienceActions } from './experienceActions';
import { type ExperienceName, experienceTable } from './experienceTable';
import { question, type Row } from './question';

type Named = Experience & { name: string };

interface Decided {
  answer: MonetateResponse;
  /** Decided values by result. Missing ones leave the stored value. */
  values: Map<Named, unknown>;
}

const actions = experienceActions as unknown as Record<string, ActionCreatorWithPayload<unknown>>;

const rows: Named[] = Object.entries<Experience>(experienceTable as never).map(([name, row]) => ({
  ...row,
  name,
}));

/** Asks the engine, in whichever form the caller names the page. */
function ask(payload: ExperienceRequest, page = ''): Promise<MonetateResponse> {
  const { engine } = RecommendationsService;
  // The caller's page wins over the row's. Neither matters when `abTestData` is given.
  const { abTestData, pageName = page, customVariables } = payload;
  return abTestData
    ? engine.getABTestingData(abTestData)
    : engine.getPageExperience(pageName, customVariables);
}

function decide({ slots, rule, off, only }: Named, answer: MonetateResponse): unknown {
  const appActions = answer.actions.flatMap(({ json }) => json?.appActions ?? []);
  // Narrows only `appActions`; a rule that looks into `answer` itself still sees the actions for
  // other pages.
  const own = only ? appActions.filter(({ pageType }) => only.includes(pageType)) : appActions;
  return rule({ slots, answer, appActions: own }, off);
}

const stored = ({ result }: Named, value: unknown): UnknownAction[] =>
  result ? [actions[result](value)] : [];

/** Decisions about these experiences in an answer to another question. */
export const decidedAlong = (answer: MonetateResponse, names: readonly ExperienceName[]): UnknownAction[] =>
  rows
    .filter(({ name }) => names.includes(name as ExperienceName))
    .flatMap((row) => {
      // Uses `rows` and not `asked`, so a row without a request can be decided here. Its `follow`
      // isn't run.
      const value = decide(row, answer);
      return value === undefined ? [] : stored(row, value);
    });

/** Joins all rows with the same request into one question. */
function questionOf(request: string, decided: Named[]): Row {
  // The first row of the group settles how to ask and for which page; these fields on later rows
  // have no effect.
  const [{ ask: askOwn = ask, page }] = decided;
  const hearing = decided.find(({ hears }) => hears);
  const read = (values: (row: Named) => unknown, answer: MonetateResponse): Decided => ({
    answer,
    values: new Map(decided.map((row) => [row, values(row)])),
  });
  return question<ExperienceRequest, Decided>({
    request: actions[request],
    name: request,
    ask: (payload) => askOwn(payload, page),
    // An answer without a decision leaves a `keepsOnFailure` row as it was, while other rows still
    // apply their rule to it.
    read: (answer) =>
      read((row) => (row.keepsOnFailure && !hasDecided(answer) ? undefined : decide(row, answer)), answer),
    off: () => read(({ off, keepsOnFailure }) => (keepsOnFailure ? undefined : off), new MonetateResponse()),
    // Only undefined is skipped, so a decided false or null does overwrite the stored value.
    store: ({ values, answer }) =>
      [...values].flatMap(([row, value]) =>
        value === undefined ? [] : [...stored(row, value), ...(row.follow?.(value, answer) ?? [])],
      ),
    tell({ values }, payload, failure) {
      // Without a row that `hears`, a failure 'timeout' is told as status false with message
      // 'timeout', and no failure as status true with 'success'.
      const heard = hearing?.hears
        ? hearing.hears(values.get(hearing), failure)
        : { status: failure === undefined, message: failure ?? 'success' };
      payload.callback?.(heard as never);
    },
  });
}

/**
 * A row without a `root` belongs to whichever app is running.
 */
const asked = rows.filter(({ request, root = appRoot }) => request && root === appRoot);
/**
 * Requests A, B, A become two questions, A and B. The default '' only satisfies the type, since
 * rows without a request are already gone.
 */
const requests = [...new Set(asked.map(({ request = '' }) => request))];

/** Every question of the table. Each runs to its end: every caller waits for its own callback. */
export const experienceQuestions: Row[] = requests.map((name) =>
  questionOf(
    name,
    asked.filter(({ request }) => request === name),
  ),
);
