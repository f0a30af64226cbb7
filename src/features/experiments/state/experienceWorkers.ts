import { appRoot } from '@/root';
import { MonetateResponse } from '../models/MonetateResponse';
import { RecommendationsService } from '../services/RecommendationsService';
import { hasDecided, trackExperienceImpression } from './decisions';
import { ExperimentActions } from './ExperimentActions';
import { engineRequest, type Row } from './engineRequest';
import type { ExperienceRequest } from './experience';
import { type ExperienceName, type ExperienceValues, experienceRows } from './experienceTable';

type ExperienceRow = (typeof experienceRows)[number];

interface Decided {
  answer: MonetateResponse;
  /** Missing values leave those in the store. */
  values: Partial<ExperienceValues>;
}

/** Asks the engine, in whichever form the caller names the page. */
function requestDecisions(payload: ExperienceRequest, page = ''): Promise<MonetateResponse> {
  const { engine } = RecommendationsService;
  const { abTestData, pageName = page, customVariables } = payload;
  return abTestData
    ? engine.getABTestingData(abTestData)
    : engine.getPageExperience(pageName, customVariables);
}

function readDecision({ slots, rule, off, onlyPages }: ExperienceRow, answer: MonetateResponse): unknown {
  const appActions = answer.actions.flatMap(({ json }) => json?.appActions ?? []);
  const pageActions = onlyPages
    ? appActions.filter(({ pageType }) => onlyPages.includes(pageType))
    : appActions;
  return rule({ slots, answer, appActions: pageActions }, off);
}

const readDecisions = (rows: readonly ExperienceRow[], answer: MonetateResponse): Partial<ExperienceValues> =>
  Object.fromEntries(
    rows.map((row) => [row.name, readDecision(row, answer)]).filter(([, value]) => value !== undefined),
  );

/** Decisions about these experiences in the response to another request. */
export const readDecisionsFor = (answer: MonetateResponse, names: readonly ExperienceName[]) =>
  readDecisions(
    experienceRows.filter(({ name }) => names.includes(name)),
    answer,
  );

/** Joins all rows with the same request into one. */
function requestOf(request: string, rows: ExperienceRow[]): Row {
  const [{ send = requestDecisions, page }] = rows;
  const resettingRows = rows.filter(({ keepsOnFailure }) => !keepsOnFailure);
  return engineRequest<ExperienceRequest, Decided>({
    request: ExperimentActions[request as 'getVueRecABTestData'],
    name: request,
    send: (payload) => send(payload, page),
    read: (answer) => ({ answer, values: readDecisions(hasDecided(answer) ? rows : resettingRows, answer) }),
    off: () => ({
      answer: new MonetateResponse(),
      values: Object.fromEntries(resettingRows.map(({ name, off }) => [name, off])),
    }),
    store({ values, answer }) {
      for (const { name, slots, isImpressionTracked, follow } of rows) {
        if (!(name in values)) continue;
        if (isImpressionTracked) trackExperienceImpression(slots[0], answer);
        follow?.(values[name], answer);
      }
      return [ExperimentActions.setExperiences(values)];
    },
    callBack: (_decided, { callback }) => callback?.(),
  });
}

const requestedRows = experienceRows.filter(({ request, root = appRoot }) => request && root === appRoot);
const requests = [...new Set(requestedRows.map(({ request = '' }) => request))];

/** Every request of the table. Each runs to its end: every caller waits for its own callback. */
export const experienceWorkers: Row[] = requests.map((name) =>
  requestOf(
    name,
    requestedRows.filter(({ request }) => request === name),
  ),
);
