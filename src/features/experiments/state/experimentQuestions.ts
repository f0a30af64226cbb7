import { isHybris } from '@/root';
import { RecommendationsService } from '../services/RecommendationsService';
import { Pages } from '../vocabulary';
import { type Experiments, experimentsOf, noExperiments } from './decisions';
import { question, type Row } from './question';
import { type ExperimentRequest, RecommendationActions } from './RecommendationActions';

/** Questions about experiments. Each runs to its end, because each has its own caller. */
export const experimentQuestions: Row[] = [
  question<ExperimentRequest, Experiments | null>({
    request: RecommendationActions.fetchABTestDataFromMonetate,
    name: 'Experiments of a page',
    ask: ({ abTestData }) => RecommendationsService.engine.getABTestingData(abTestData),
    read: (answer, { slotNode }) => experimentsOf(answer, slotNode),
    off: ({ slotNode = [] }) => (isHybris ? null : noExperiments(slotNode)),
    store: (experiments, { abTestData }) =>
      isHybris && experiments && abTestData.pageType === Pages.PDP
        ? [RecommendationActions.fetchABTestDataFromMonetateDone(experiments)]
        : [],
    keepsOnFailure: true,
    tell: (experiments, { callback }) => callback?.(experiments),
  }),
];
