import type { LoginOrigin } from '@/features/session/AuthConstants';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

type Told = (status: boolean, message: string) => void;

/** Callbacks from the screen that opens sign-in, sign-up or a verification. */
export interface AuthOpener {
  /** Takes the place of everything else. */
  callback?: () => void;
  /** Called with the result of the visit. */
  onOutcome?: (outcome: AuthOutcome) => void;
  onDismissCallback?: () => void;
  onCallback?: Told;
  onBuyNowCallback?: Told;
  isFromOvanti?: boolean;
  onOvantiCallback?: () => void;
  /** Another spelling that some openers use. */
  onOvantiCallBack?: () => void;
  showFavourites?: boolean;
  addProductToFavourite?: () => void;
  showMyListPopup?: boolean;
  openMyListModel?: () => void;
  showCreatelistPopup?: boolean;
  openCreateListModal?: () => void;
  showAddressListPopup?: boolean;
  openAddressListModal?: () => void;
  loginOriginSource?: LoginOrigin;
  /** Marks the screens of one sign-in, which end together. */
  journey?: object;
}

export type AuthOutcome = 'signed in' | 'guest checkout' | 'closed';

const journeys = new WeakMap<object, object>();
const finished = new WeakSet<object>();

function journeyOf(opener: AuthOpener): object {
  if (opener.journey) return opener.journey;
  const journey = journeys.get(opener) ?? {};
  journeys.set(opener, journey);
  return journey;
}

/** Parameters for the next screen of the same visit, such as from sign-in to sign-up. */
export const handOn = (opener: AuthOpener): AuthOpener => ({ ...opener, journey: journeyOf(opener) });

/** Tells whether the visit of these parameters has ended. */
export const isFinished = (opener: AuthOpener): boolean => finished.has(journeyOf(opener));

function followUps(opener: AuthOpener, outcome: AuthOutcome): ((() => void) | undefined)[] {
  if (outcome === 'closed') return [];
  const { onCallback, onBuyNowCallback } = opener;
  const isSignedIn = outcome === 'signed in';
  const message = isSignedIn ? '' : 'success';
  const told = [() => onBuyNowCallback?.(true, ''), () => onCallback?.(true, message)];
  if (!isSignedIn) return told;

  const favourite = opener.showFavourites === false ? undefined : opener.addProductToFavourite;
  if (opener.isFromOvanti) return [favourite, opener.onOvantiCallback ?? opener.onOvantiCallBack];
  return [
    favourite,
    ...told,
    opener.showMyListPopup === false ? undefined : opener.openMyListModel,
    opener.showCreatelistPopup === false ? undefined : opener.openCreateListModal,
    opener.showAddressListPopup === false ? undefined : opener.openAddressListModal,
  ];
}

/**
 * Ends a visit to sign-in, sign-up or a verification. The first screen to call it counts. Tells the opener, closes
 * the screens, and lets the opener continue when the shopper has signed in or goes on as a guest.
 */
export function finishAuthJourney(
  opener: AuthOpener,
  outcome: AuthOutcome,
  leave: () => void = () => {},
): void {
  if (isFinished(opener)) return;
  finished.add(journeyOf(opener));
  const steps = opener.callback
    ? [opener.callback]
    : [opener.onDismissCallback, leave, ...followUps(opener, outcome), () => opener.onOutcome?.(outcome)];
  for (const step of steps) {
    try {
      step?.();
    } catch (error) {
      Logger.error('An opener of the sign-in failed', messageOf(error));
    }
  }
}
