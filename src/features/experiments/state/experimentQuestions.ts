import { isHybris } from '@/root';
import { RecommendationsService } from '../services/RecommendationsService';
import { Pages } from '../vocabulary';
import { type Experiments, experimentsOf, hasDecided, noExperiments } from './decisions';
import { ExperimentActions, type ExperimentRequest } from './ExperimentActions';
import { question, type Row } from './question';

interface Answer {
  experiments: Experiments | null;
  /** False when the engine said nothing: the next page asks again. */
  isDecided: boolean;
}

/** Questions about experiments. Each runs to its end, because each has its own caller. */
export const experimentQuestions: Row[] = [
  question<ExperimentRequest, Answer>({
    request: ExperimentActions.fetchABTestDataFromMonetate,
    name: 'Experiments of a page',
    ask: ({ abTestData }) => RecommendationsService.engine.getABTestingData(abTestData),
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
    tell: ({ experiments }, { callback }) => callback?.(experiments),
  }),
];
