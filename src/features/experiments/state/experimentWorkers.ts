import { isHybris } from '@/root';
import { RecommendationsService } from '../services/RecommendationsService';
import { Pages } from '../vocabulary';
import { type Experiments, experimentsOf, hasDecided, noExperiments } from './decisions';
import { ExperimentActions, type ExperimentRequest } from './ExperimentActions';
import { engineRequest, type Row } from './engineRequest';

interface Answer {
  experiments: Experiments | null;
  /** False when the engine said nothing: the next page asks again. */
  isDecided: boolean;
}

/** Requests about experiments. Each runs to its end, because each has its own caller. */
export const experimentWorkers: Row[] = [
  engineRequest<ExperimentRequest, Answer>({
    request: ExperimentActions.fetchABTestDataFromMonetate,
    name: 'Experiments of a page',
    send: ({ abTestData }) => RecommendationsService.engine.getABTestingData(abTestData),
    read: (answer, { slotNode }) => ({
      experiments: experimentsOf(answer, slotNode),
      isDecided: hasDecided(answer),
    }),
    off: ({ slotNode = [] }) => ({
      experiments: isHybris ? null : noExperiments(slotNode),
      isDecided: false,
    }),
    store: ({ experiments, isDecided }, { abTestData }) =>
      isHybris && experiments && isDecided && abTestData.pageType === Pages.PDP
        ? [ExperimentActions.fetchABTestDataFromMonetateDone(experiments)]
        : [],
    callBack: ({ experiments }, { callback }) => callback?.(experiments),
  }),
];
