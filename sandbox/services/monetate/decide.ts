/*
 * Turns one request into the list of actions that the engine answers with. It reads the request's
 * custom variables and first page view, asks the panel's settings what each rail, experience and
 * social proof should do, and builds an action for whatever is not left out. Rails draw their
 * products from recommend and shape them with recommendedItem, while experiences take their facts
 * from metadataOf. Nothing is remembered between calls, and ids are computed from names, so the
 * same name gets the same ids each time.
 */
import { Pages, RecommendationTypes } from '../../../src/features/experiments/vocabulary';
import { type CountryCode, countryCodes } from '../../catalogue/concepts';
import type { PictureAddress } from '../search/hits';
import { type DecideRequest, eventsOfType } from './decideRequest';
import { metadataOf } from './metadata';
import { recommend } from './recommend';
import { recommendedItem } from './recommendedItem';
import { DEPARTMENT_RAILS, experiences, type Outcome, ROLLED_OUT, railSwitch } from './switches';

/** Groups of shoppers by the department that they are shown. */
const SEGMENTS = { women: 'frequent', men: 'new' };

type Setting = (key: string) => string;

/** A stable number for each experience. */
const idOf = (name: string): number =>
  [...name].reduce((id, letter) => (id * 31 + letter.charCodeAt(0)) % 900_000, 7) + 100_000;

/**
 * The fields that every action shares. The ids depend on the name alone, and the control group
 * shows only in isControl and the variant label. A caller that spreads this must pass the same
 * name for the same decision, or its ids change.
 */
const decisionRecord = (name: string, isControl: boolean) => ({
  component: name,
  isControl,
  actionId: idOf(name),
  experienceId: idOf(`${name} experience`),
  impressionId: `3.${idOf(name)}`,
  impressionReporting: [
    {
      experience_label: name,
      variant_label: isControl ? 'Control' : `${name}_Variant_B`,
    },
  ],
});

/**
 * Hidden and control differ: "hidden" sends the slot with visible set to false, while "control"
 * keeps it visible and only marks the record as the control group.
 */
function experienceAction(slot: string, outcome: Outcome, pageType: string, address: PictureAddress) {
  const appAction = (slotNodeId: string) => ({
    slotNodeId,
    pageType,
    visible: outcome !== 'hidden',
    ...(slotNodeId === 'USER_SEGMENTATION' && { segmentation: SEGMENTS }),
    metadata: metadataOf(slotNodeId, address),
  });
  // With "second", an entry for another slot comes first, so a reader that takes only the first of
  // app_actions misses the wanted one. The showNewFilter flag sits beside app_actions, not inside
  // an entry.
  return {
    actionType: 'monetate:action:OmnichannelJson',
    ...decisionRecord(slot, outcome === 'control'),
    json: {
      app_actions: [...(outcome === 'second' ? [appAction('SomethingElse')] : []), appAction(slot)],
      ...(slot === 'showFiltersInPLP' && { showNewFilter: '1' }),
    },
  };
}

/** "recommendation", "recommendation_…", "basket_recommendation" and "dept_rec_…" each ask for a rail. */
const isRailVariable = (name: string): boolean =>
  /^(?:basket_)?recommendation(?:_|$)/.test(name) || name.startsWith(DEPARTMENT_RAILS);

/**
 * Must keep matching the wording of the socialProof choices in switches.ts. "12 in baskets in 90
 * minutes" gives the count 12, the kind "in baskets" and 90 minutes; "none" doesn't match and so
 * switches the proof off.
 */
const PROOF = /^(\d+) (bought|in baskets|viewed) in (\d+) minutes$/;
const PROOF_TYPES = { bought: 'purchase', 'in baskets': 'cart', viewed: 'view' } as const;

function proofActions(request: DecideRequest, setting: Setting) {
  const [, count, how, minutes] = PROOF.exec(setting('socialProof')) ?? [];
  // Codes from thumbnails come before those from a detail page, and a product named in both is
  // listed twice.
  const codes = [
    ...eventsOfType(request, 'monetate:context:ProductThumbnailView').flatMap(({ products }) => products),
    ...eventsOfType(request, 'monetate:context:ProductDetailView').flatMap(({ products }) =>
      products.map(({ productId }) => productId),
    ),
  ];
  // The count is still text here, so "0" passes as present and "0 bought in 90 minutes" is sent
  // with a count of 0. Only a setting that didn't match, or a request without products, gives no
  // action.
  if (!count || codes.length === 0) return [];
  return [
    {
      actionType: 'monetate:action:SocialProofDataV2',
      ...decisionRecord('SocialProof', false),
      socialProofData: {
        proofType: PROOF_TYPES[how as keyof typeof PROOF_TYPES],
        lookbackMinutes: Number(minutes),
        products: codes.map((productId) => ({ productId, count: Number(count) })),
      },
    },
  ];
}

export function decide(request: DecideRequest, setting: Setting, address: PictureAddress) {
  const variables = eventsOfType(request, 'monetate:context:CustomVariables').flatMap(
    ({ customVariables }) => customVariables,
  );
  // The first variable with a name wins if the name is repeated.
  const variableOf = (name: string) => variables.find(({ variable }) => variable === name)?.value;
  const [pageView] = eventsOfType(request, 'monetate:context:PageView');
  // A missing or null country becomes "ae". The cast proves nothing yet: the check against
  // countryCodes below is what turns an unknown code into "ae" too, and prices are later looked up
  // by this code.
  const country = String(variableOf('Country') ?? 'ae').toLowerCase() as CountryCode;
  const place = {
    country: countryCodes.includes(country) ? country : 'ae',
    isBroadleaf: variableOf('buildNumber') !== undefined,
    address,
  };

  // True for questions about a basket, whose answer includes small additions.
  const isAboutBasket = place.isBroadleaf && pageView?.pageType === Pages.BASKET;
  // Added as if the app had asked for it, but only for a basket page with a build number and a
  // "recommendation" variable that has a value.
  const fillers = { variable: 'recommendation', value: RecommendationTypes.BASKET_FILLERS };
  const pageRails = variables.filter(({ variable }) => isRailVariable(variable));
  const rails = [...pageRails, ...(isAboutBasket && variableOf('recommendation') ? [fillers] : [])].flatMap(
    ({ variable, value }) => {
      const isDepartment = variable.startsWith(DEPARTMENT_RAILS);
      // A department rail is known by its variable's name and the value is ignored. For other
      // rails the value names the kind.
      const kind = isDepartment ? variable : String(value);
      // All department rails share the one switch for "dept_rec", whatever follows in their names.
      const size = setting(railSwitch(isDepartment ? DEPARTMENT_RAILS : kind));
      if (size === 'absent' || size === 'off') return [];
      // Only this rail has price limits. A threshold of 40 with an upperThreshold of 90 asks for
      // products from 40 to 90; without the upper one there is no ceiling.
      const isAboutTotal = variable === 'basket_recommendation';
      const products = recommend(request, {
        kind,
        country: place.country,
        department: variableOf('department') as string | undefined,
        least: isAboutTotal ? Number(variableOf('threshold') ?? 0) : 0,
        most: isAboutTotal && variableOf('upperThreshold') ? Number(variableOf('upperThreshold')) : undefined,
      });
      // "empty" still sends the action, with no items, unlike "absent", which sends nothing.
      // "control" gets up to 25 items, like the full size.
      const count = size === 'empty' ? 0 : size === '1 product' ? 1 : 25;
      return [
        {
          actionType: 'monetate:action:OmnichannelRecommendation',
          ...decisionRecord(kind, size === 'control'),
          items: products.slice(0, count).map((product, index) => recommendedItem(product, index, place)),
        },
      ];
    },
  );

  // Experiences that are rolled out need a page view in the request, while the others are sent
  // without one, with an empty page type.
  const changes = experiences
    .map((slot) => [slot, setting(slot) as Outcome] as const)
    .filter(([, outcome]) => outcome !== 'absent')
    .filter(([slot]) => pageView || !ROLLED_OUT.includes(slot))
    .map(([slot, outcome]) => experienceAction(slot, outcome, pageView?.pageType ?? '', address));

  return [...rails, ...changes, ...proofActions(request, setting)];
}
