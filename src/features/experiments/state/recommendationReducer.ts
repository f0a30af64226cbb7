import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import type { Experience } from './experience';
import { type ExperienceName, type ExperienceValue, experienceTable } from './experienceTable';
import { RecommendationActions as actions, type ProductProof } from './RecommendationActions';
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
    wishlistExperiment: null as Json | null,
  },
  thankYou: rails('youMayAlsoLike'),
  myList: { youMayAlsoLike: null as Json | null },
};

/** Look and search engine stay after a sign-out. */
const freshLook = {
  isTokenizedUIRevampEnabled: false,
  isTilloRevampEnabled: false,
  isPDPREvampEnabled: false,
  isRazzelDynamicHomePageEnabled: false,
  isDynamicHeroBannerEnabled: false,
  /** Decisions of the engine, by row of `experienceTable`. */
  experiences: {} as { [Name in ExperienceName]?: ExperienceValue<Name> },
  listing: { socialProof: [] as ProductProof[] },
  /** The reason why the other search engine answers this shopper. */
  bloomreach: { managedSession: '', isTracked: false },
};

export const initialRecommendationState = { ...freshLook, ...freshPages };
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
    requests: Action[] = [],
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
      customersViewed: actions.getCustomersViewedProductsForPDPDone,
      youMayAlsoLike: actions.getYouMayAlsoLikeProductsForPDPDone,
      similar: actions.viewSimilarProductsResolved,
      recentlyBought: actions.getCustomersRecentlyBoughtProductsResolved,
      marketPlace: actions.getMarketPlaceRecommendationPDPDone,
    },
    [actions.getCustomersViewedProductsForPDP, actions.fetchRecommendationsForPDP],
  );
  railsOf(
    'preBasket',
    {
      customersViewed: actions.getCustomersViewedProductsForPrebasketDone,
      youMayAlsoLike: actions.getYouMayAlsoLikeProductsForPrebasketDone,
    },
    [actions.getCustomersViewedProductsForPrebasket, actions.getYouMayAlsoLikeProductsForPrebasket],
  );
  railsOf(
    'basket',
    {
      youMayAlsoLike: actions.getYouMayAlsoLikeProductsForBasketDone,
      freeShipping: actions.getFreeShippingRecProductsForBasketDone,
      fillers: actions.getBasketFillersDone,
      upsell: actions.getUpsellRecommendationDone,
    },
    [actions.getYouMayAlsoLikeProductsForBasket, actions.getUpsellRecommendationRail],
  );
  railsOf('thankYou', { youMayAlsoLike: actions.getYouMayAlsoLikeProductsForThankYouDone }, [
    actions.getYouMayAlsoLikeProductsForThankYou,
  ]);

  entry('pdp', { experiments: actions.fetchABTestDataFromMonetateDone });
  entry('basket', {
    internationalShipping: actions.setInternationalShippingDone,
    isInternational: actions.updateInternationalShippingStatus,
    socialProof: actions.fetchBasketSocialProofingMessageDone,
    wishlistExperiment: actions.abTestForWishlistInCartResolved,
  });
  entry('myList', { youMayAlsoLike: actions.getYouMayAlsoLikeProductsForMyListDone });
  entry('listing', {
    socialProof: actions.fetchSocialProofingMessageDone,
  });

  for (const [name, { result }] of Object.entries<Experience>(experienceTable as never)) {
    if (!result) continue;
    builder.addCase(actions[result as 'setPdpApiType'].type, (state, { payload }: Result) => {
      state.experiences[name as ExperienceName] = payload;
    });
  }

  builder
    .addCase(actions.fetchInternationalShipping, (state) => {
      state.basket.internationalShipping = [];
    })
    .addCase(actions.setBloomreachManagedSession, (state, { payload }) => {
      state.bloomreach = { managedSession: payload, isTracked: false };
    })
    .addCase(actions.setBloomreachMangedImpressionTracked, (state, { payload }) => {
      state.bloomreach.isTracked = payload;
    })
    .addCase(actions.changeLook, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(actions.setSocialProofingDataPDP, (state, { payload }) => {
      // Late answers about another product are dropped, as with the rails.
      if (payload.productId === state.pdp.subject) state.pdp.socialProof = [payload];
    })
    .addCase(CommonActions.resetProductState, (state) => {
      state.pdp = { ...freshPages.pdp, experiments: state.pdp.experiments };
    })
    .addCase(CommonActions.resetUserState, (state) => {
      Object.assign(state, freshPages);
      state.listing.socialProof = [];
    });
});
