import { isHybris } from '@/root';
import { RecommendationsService } from '../services/RecommendationsService';
import { ABTestSlotNode, Pages } from '../vocabulary';
import { type Experiments, experimentsOf, findAppAction, noExperiments } from './decisions';
import { question, type Row } from './question';
import { type ExperimentRequest, RecommendationActions } from './RecommendationActions';

type BundleDiscount = Parameters<typeof RecommendationActions.fetchBundleDiscountABTest>[0];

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
  question<BundleDiscount, boolean>({
    request: RecommendationActions.fetchBundleDiscountABTest,
    name: 'Bundle discount',
    ask: ({ abTestData }) => RecommendationsService.engine.getABTestingData(abTestData),
    read: ({ actions }) =>
      actions.some(
        ({ json, isControl }) =>
          !isControl && findAppAction(ABTestSlotNode.BundleDiscountPDP, json?.appActions ?? []),
      ),
    off: () => false,
    tell: (isOn, { callback }) => isOn && callback(),
  }),
];
