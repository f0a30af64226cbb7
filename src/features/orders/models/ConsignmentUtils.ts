import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';

/** How far a parcel has come, in the words of both back ends: one of them tells of the other's orders too. */
export const ConsignmentProgressStatus = {
  OrderStatusSubmitted: 'Submitted',
  OrderStatusPlaced: 'Placed',
  OrderStatusProcessing: 'Processing',
  OrderStatusShipped: 'Shipped',
  OrderStatusDelivered: 'Delivered',
  OrderStatusReadyToCollect: isHybris ? 'Ready for Collection' : 'ReadyForCollection',
  OrderStatusCollected: 'Collected',
  OrderStatusCancelled: 'Cancelled',
  OrderStatusReturned: 'Returned',
  OrderStatusReturnRequested: 'Return requested',
} as const;

export type ProgressStatus = (typeof ConsignmentProgressStatus)[keyof typeof ConsignmentProgressStatus];

const S = ConsignmentProgressStatus;

/** Other words for the same. */
const MEANINGS: Partial<Record<string, ProgressStatus>> = {
  OUT_FOR_DELIVERY: S.OrderStatusShipped,
  Despatched: S.OrderStatusShipped,
  'Ready for Collection': S.OrderStatusReadyToCollect,
  ReadyForCollection: S.OrderStatusReadyToCollect,
  Readyforcollection: S.OrderStatusReadyToCollect,
  'Ready for Pickup': S.OrderStatusReadyToCollect,
  CANCELLATION_IN_PROGRESS: S.OrderStatusProcessing,
};
const KNOWN: readonly string[] = Object.values(S);

/** On the way from the order to its shopper. What has left that way has no place. */
const PLACES: Partial<Record<ProgressStatus, number>> = {
  [S.OrderStatusSubmitted]: 0,
  [S.OrderStatusPlaced]: 0,
  [S.OrderStatusProcessing]: 1,
  [S.OrderStatusShipped]: 2,
  [S.OrderStatusReadyToCollect]: 2,
  [S.OrderStatusDelivered]: 3,
  [S.OrderStatusCollected]: 3,
};

export const ConsignmentStatusDisplayState = { done: 0, next: 1, later: 2 } as const;
export type StepState = (typeof ConsignmentStatusDisplayState)[keyof typeof ConsignmentStatusDisplayState];

const isVoltari = (): boolean => !isHybris && ConfigHelper.isConceptVoltari();
const firstStep = (): ProgressStatus => (isVoltari() ? S.OrderStatusSubmitted : S.OrderStatusPlaced);

/** What a word of a back end stands for. They are compared letter for letter. */
function consignmentProgressStatus(status = '', isCollected = false): ProgressStatus {
  if (status === S.OrderStatusSubmitted && isHybris) return firstStep();
  if (status === S.OrderStatusDelivered && isCollected) return S.OrderStatusCollected;
  return MEANINGS[status] ?? (KNOWN.includes(status) ? (status as ProgressStatus) : firstStep());
}

/** The steps that a shopper sees. */
function totalStatusesForOrderType(isCollected = false, isVirtual = false): ProgressStatus[] {
  if (isCollected) {
    return isVoltari()
      ? [S.OrderStatusSubmitted, S.OrderStatusDelivered]
      : [S.OrderStatusPlaced, S.OrderStatusProcessing, S.OrderStatusReadyToCollect, S.OrderStatusCollected];
  }
  if (isVirtual) return [S.OrderStatusPlaced, S.OrderStatusDelivered];
  return isVoltari()
    ? [S.OrderStatusSubmitted, S.OrderStatusShipped, S.OrderStatusDelivered]
    : [S.OrderStatusPlaced, S.OrderStatusProcessing, S.OrderStatusShipped, S.OrderStatusDelivered];
}

const FINISHED: readonly string[] = [
  S.OrderStatusDelivered,
  S.OrderStatusCancelled,
  S.OrderStatusReturned,
  S.OrderStatusCollected,
];

export const ConsignmentUtils = {
  consignmentProgressStatus,
  totalStatusesForOrderType,
  isConsignmentDelivered: (status?: string): boolean => status === S.OrderStatusDelivered,
  shouldShowDeliveryEstimateForConsignment: (status = ''): boolean => !FINISHED.includes(status),

  /** Where each step stands. What was cancelled or sent back has none. */
  statesOf(
    steps: readonly ProgressStatus[],
    progress: ProgressStatus,
  ): { name: ProgressStatus; state: StepState }[] {
    const reached = PLACES[progress];
    if (reached === undefined) return [];
    const { done, next, later } = ConsignmentStatusDisplayState;
    const current = steps.filter((step) => PLACES[step]! <= reached).length - 1;
    return steps.map((name, at) => ({
      name,
      state: at <= current ? done : at === current + 1 ? next : later,
    }));
  },
};
