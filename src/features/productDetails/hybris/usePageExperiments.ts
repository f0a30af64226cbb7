import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Experiment, Experiments } from '@/features/experiments/state/decisions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { Pages, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';

type Flag = readonly [slot: string, isOn: (experiment: Experiment) => boolean];

const isVariant: Flag[1] = (experiment) => experiment.isVariant;
/** Reads the settings, also for the control group: editors write them for each group. */
const isVisible: Flag[1] = ({ action }) => action?.visible === true;

/** Parts that are visible until the engine hides them. */
const isHidden: Flag[1] = ({ action }) => action?.visible === false;

/** The engine's decisions about the page. */
const flags = {
  /** The quantity is chosen on the page, also where the page is kept simple. */
  uspOverviewCustomizedPDP: [Slots.USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP, isVariant],
  /** Shows the ways to pay, even if the shop's settings hide them. */
  areWaysToPayShown: [Slots.USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP, ({ isVariant }) => !isVariant],
  /** "2 / 5" on the pictures. */
  pdpNumberPagination: [Slots.PDP_NUMBER_PAGINATION, isVisible],
  /** Goods of other sellers say that they can be returned. */
  non_returnable_dropship: [Slots.Non_Returnable_Dropship, isVisible],
  /** A product without reviews asks for the first one beside its name. */
  beTheFirstOneToReview: [Slots.RATINGS_ON_PDP, isVariant],
  /** Shows products of the same seller in place of similar ones. */
  mpProductRecommendationVariantB: [Slots.MP_PRODUCT_RECOMMENDATION_VARIANTB, isVisible],
  /** Hides that another seller's furniture needs assembly. */
  isAssemblyHidden: [Slots.MP_PRODUCT_ASSEMBLY_INFO, isHidden],
  isWalletPriceHidden: [Slots.OvantiPayStripPDP, isHidden],
  boughtTogetherA: [Slots.FrequentlyBoughtTogether_VariantA, isVisible],
  boughtTogetherB: [Slots.FrequentlyBoughtTogether_VariantB, isVisible],
  boughtTogetherC: [Slots.FrequentlyBoughtTogether_VariantC, isVisible],
} as const satisfies Record<string, Flag>;

/** Requested together: the design and the watchers read the other slots from the store. */
const slots: string[] = [
  ...new Set(Object.values(flags).map(([slot]) => slot)),
  Slots.newCTC,
  Slots.ctcV3,
  Slots.MP_PRODUCT_RECOMMENDATION_VARIANTA,
  Slots.ModularPDP,
  Slots.NON_SELLABLE_MODULAR_PRODUCT,
];

type Decisions = Record<keyof typeof flags, boolean>;

interface PageFlags extends Decisions {
  /** Shows products that others bought with this one, unless the engine decides otherwise. */
  isBoughtTogetherShown: boolean;
}

export function flagsOf(experiments: Experiments | null): PageFlags {
  const decisions = Object.fromEntries(
    Object.entries<Flag>(flags).map(([name, [slot, isOn]]) => {
      const experiment = experiments?.[slot];
      return [name, experiment !== undefined && isOn(experiment)];
    }),
  ) as Decisions;
  const { boughtTogetherA, boughtTogetherB, boughtTogetherC } = decisions;
  return { ...decisions, isBoughtTogetherShown: boughtTogetherA || boughtTogetherC || !boughtTogetherB };
}

/** The page's design for this shopper. The usual one until the engine answers, and without an answer. */
export function usePageExperiments(): PageFlags {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [experiments, setExperiments] = useState(() =>
    ExperimentSelector.getABTestExperienceForPDP(store.getState()),
  );

  useEffect(() => {
    if (ExperimentSelector.getABTestExperienceForPDP(store.getState())) return;
    dispatch(
      ExperimentActions.fetchABTestDataFromMonetate({
        abTestData: { pageType: Pages.PDP },
        slotNode: slots,
        callback(answer) {
          if (!answer) return;
          setExperiments(answer);
          ConfigHelper.isSimplifiedPDPEnabledViaMonetate = flagsOf(answer).uspOverviewCustomizedPDP;
        },
      }),
    );
  }, [dispatch, store]);

  return flagsOf(experiments);
}
