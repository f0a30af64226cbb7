import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { ExperimentActions } from './ExperimentActions';
import type { ExperienceValues } from './experienceTable';
import { type ProductProof, RailActions } from './RailActions';
import { subjectOf } from './subjectOf';

type Json = Record<string, unknown>;

const rails = <const Name extends string>(...names: Name[]) => ({
  /** The product, basket or order that they belong to. */
  subject: '',
  rails: Object.fromEntries(names.map((name) => [name, null])) as Record<Name, Json | null>,
});

const freshPages = {
  pdp: {
    ...rails('customersViewed', 'youMayAlsoLike', 'similar', 'recentlyBought', 'marketPlace'),
    experiments: null as Json | null,
    socialProof: [] as ProductProof[],
  },
  preBasket: rails('customersViewed', 'youMayAlsoLike'),
  basket: {
    ...rails('youMayAlsoLike', 'freeShipping', 'fillers', 'upsell'),
    internationalShipping: [] as Json[],
    isInternational: false,
    socialProof: [] as ProductProof[],
  },
  thankYou: rails('youMayAlsoLike'),
};

/** Design and search engine stay after a sign-out. */
const freshDesign = {
  isTokenizedUIRevampEnabled: false,
  isTilloRevampEnabled: false,
  isPDPREvampEnabled: false,
  isRazzelDynamicHomePageEnabled: false,
  isDynamicHeroBannerEnabled: false,
  /** Decisions of the engine, by row of `experienceTable`. */
  experiences: {} as Partial<ExperienceValues>,
};

export const initialRecommendationState = { ...freshDesign, ...freshPages };
export type RecommendationState = typeof initialRecommendationState;

type Screens = Omit<RecommendationState, `is${string}`>;
type RailScreens = Pick<Screens, 'pdp' | 'preBasket' | 'basket' | 'thankYou'>;
type Action = { type: string };

interface Result extends UnknownAction {
  payload: never;
  meta?: { subject?: string };
}

export const recommendationReducer = createReducer(initialRecommendationState, (builder) => {
  const entry = <Screen extends keyof Screens>(
    screen: Screen,
    results: { [Entry in keyof Screens[Screen]]?: Action },
  ) => {
    for (const [name, { type }] of Object.entries<Action>(results as Record<string, Action>)) {
      builder.addCase(type, (state, { payload }: Result) => {
        state[screen][name as keyof Screens[Screen]] = payload;
      });
    }
  };

  /** Rails about one subject. Another subject empties them, and late answers about the last one are dropped. */
  const railsOf = <Screen extends keyof RailScreens>(
    screen: Screen,
    results: { [Rail in keyof RailScreens[Screen]['rails']]: Action },
    requests: Action[],
  ) => {
    for (const [name, { type }] of Object.entries<Action>(results)) {
      builder.addCase(type, (state, { payload, meta }: Result) => {
        const page: { subject: string; rails: Record<string, Json | null> } = state[screen];
        if (meta?.subject === undefined || meta.subject === page.subject) page.rails[name] = payload;
      });
    }
    for (const { type } of requests) {
      builder.addCase(type, (state, { payload, meta }: Result) => {
        const subject = meta?.subject ?? subjectOf(payload);
        // An empty basket has no recommendations.
        const isEmpty = (payload as { length?: number }).length === 0;
        if (state[screen].subject === subject && !isEmpty) return;
        Object.assign(state[screen], { subject, rails: freshPages[screen].rails });
      });
    }
  };

  railsOf(
    'pdp',
    {
      customersViewed: RailActions.getCustomersViewedProductsForPDPDone,
      youMayAlsoLike: RailActions.getYouMayAlsoLikeProductsForPDPDone,
      similar: RailActions.viewSimilarProductsResolved,
      recentlyBought: RailActions.getCustomersRecentlyBoughtProductsResolved,
      marketPlace: RailActions.getMarketPlaceRecommendationPDPDone,
    },
    [RailActions.getCustomersViewedProductsForPDP, RailActions.fetchRecommendationsForPDP],
  );
  railsOf(
    'preBasket',
    {
      customersViewed: RailActions.getCustomersViewedProductsForPrebasketDone,
      youMayAlsoLike: RailActions.getYouMayAlsoLikeProductsForPrebasketDone,
    },
    [RailActions.getCustomersViewedProductsForPrebasket, RailActions.getYouMayAlsoLikeProductsForPrebasket],
  );
  railsOf(
    'basket',
    {
      youMayAlsoLike: RailActions.getYouMayAlsoLikeProductsForBasketDone,
      freeShipping: RailActions.getFreeShippingRecProductsForBasketDone,
      fillers: RailActions.getBasketFillersDone,
      upsell: RailActions.getUpsellRecommendationDone,
    },
    [RailActions.getYouMayAlsoLikeProductsForBasket, RailActions.getUpsellRecommendationRail],
  );
  railsOf('thankYou', { youMayAlsoLike: RailActions.getYouMayAlsoLikeProductsForThankYouDone }, [
    RailActions.getYouMayAlsoLikeProductsForThankYou,
  ]);

  entry('pdp', { experiments: ExperimentActions.fetchABTestDataFromMonetateDone });
  entry('basket', {
    internationalShipping: RailActions.setInternationalShippingDone,
    isInternational: RailActions.updateInternationalShippingStatus,
    socialProof: RailActions.fetchBasketSocialProofingMessageDone,
  });

  builder
    .addCase(ExperimentActions.setExperiences, (state, { payload }) => {
      Object.assign(state.experiences, payload);
    })
    .addCase(RailActions.fetchInternationalShipping, (state) => {
      state.basket.internationalShipping = [];
    })
    .addCase(ExperimentActions.changeDesigns, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(RailActions.setSocialProofingDataPDP, (state, { payload }) => {
      // Late answers about another product are dropped, as with the rails.
      if (payload.productId === state.pdp.subject) state.pdp.socialProof = [payload];
    })
    .addCase(CommonActions.resetProductState, (state) => {
      state.pdp = { ...freshPages.pdp, experiments: state.pdp.experiments };
    })
    .addCase(CommonActions.resetUserState, (state) => {
      Object.assign(state, freshPages);
    });
});
