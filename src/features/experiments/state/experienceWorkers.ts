import type { ActionCreatorWithPayload, UnknownAction } from '@reduxjs/toolkit';
import { appRoot } from '@/root';
import { MonetateResponse } from '../models/MonetateResponse';
import { RecommendationsService } from '../services/RecommendationsService';
import { hasDecided } from './decisions';
import { engineRequest, type Row } from './engineRequest';
import type { Experience, ExperienceRequest } from './experience';
import { experienceActions } from './experienceActions';
import { type ExperienceName, experienceTable } from './experienceTable';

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
function requestDecisions(payload: ExperienceRequest, page = ''): Promise<MonetateResponse> {
  const { engine } = RecommendationsService;
  const { abTestData, pageName = page, customVariables } = payload;
  return abTestData
    ? engine.getABTestingData(abTestData)
    : engine.getPageExperience(pageName, customVariables);
}

function readDecision({ slots, rule, off, onlyPages }: Named, answer: MonetateResponse): unknown {
  const appActions = answer.actions.flatMap(({ json }) => json?.appActions ?? []);
  const pageActions = onlyPages
    ? appActions.filter(({ pageType }) => onlyPages.includes(pageType))
    : appActions;
  return rule({ slots, answer, appActions: pageActions }, off);
}

const storeActions = ({ result }: Named, value: unknown): UnknownAction[] =>
  result ? [actions[result](value)] : [];

/** Decisions about these experiences in the response to another request. */
export const readDecisionsFor = (
  answer: MonetateResponse,
  names: readonly ExperienceName[],
): UnknownAction[] =>
  rows
    .filter(({ name }) => names.includes(name as ExperienceName))
    .flatMap((row) => {
      const value = readDecision(row, answer);
      return value === undefined ? [] : storeActions(row, value);
    });

/** Joins all rows with the same request into one. */
function requestOf(request: string, sharingRows: Named[]): Row {
  const [{ send = requestDecisions, page }] = sharingRows;
  const callbackRow = sharingRows.find(({ callbackArgument }) => callbackArgument);
  const read = (values: (row: Named) => unknown, answer: MonetateResponse): Decided => ({
    answer,
    values: new Map(sharingRows.map((row) => [row, values(row)])),
  });
  return engineRequest<ExperienceRequest, Decided>({
    request: actions[request],
    name: request,
    send: (payload) => send(payload, page),
    read: (answer) =>
      read(
        (row) => (row.keepsOnFailure && !hasDecided(answer) ? undefined : readDecision(row, answer)),
        answer,
      ),
    off: () => read(({ off, keepsOnFailure }) => (keepsOnFailure ? undefined : off), new MonetateResponse()),
    store: ({ values, answer }) =>
      [...values].flatMap(([row, value]) =>
        value === undefined ? [] : [...storeActions(row, value), ...(row.follow?.(value, answer) ?? [])],
      ),
    callBack({ values }, payload, failure) {
      const argument = callbackRow?.callbackArgument
        ? callbackRow.callbackArgument(values.get(callbackRow), failure)
        : { status: failure === undefined, message: failure ?? 'success' };
      payload.callback?.(argument as never);
    },
  });
}

const requestedRows = rows.filter(({ request, root = appRoot }) => request && root === appRoot);
const requests = [...new Set(requestedRows.map(({ request = '' }) => request))];

/** Every request of the table. Each runs to its end: every caller waits for its own callback. */
export const experienceWorkers: Row[] = requests.map((name) =>
  requestOf(
    name,
    requestedRows.filter(({ request }) => request === name),
  ),
);
