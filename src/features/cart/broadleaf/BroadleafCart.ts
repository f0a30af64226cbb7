import type { ItemAdjustment } from '../models/CartLine';

/** A cart in the form of the Broadleaf cart service. The store holds it unchanged. */

export interface Money {
  amount: number;
  currency: string;
}

type Attributes = Partial<Record<string, unknown>>;

interface ChosenValue {
  label: string;
  value: string;
}

export interface CartItem {
  id: string;
  sku: string;
  productId: string;
  variantId?: string;
  /** The vendor who sells it. */
  vendorRef?: string;
  name: string;
  brandId?: string;
  /** Labels on its picture. */
  productTags?: string[];
  quantity: number;
  unitPrice?: Money;
  total?: Money;
  /** Values by attribute name. Its first letter may be upper or lower case. */
  attributeChoices?: Partial<Record<string, ChosenValue | string>>;
  imageAsset?: { contentUrl?: string };
  itemAdjustments?: ItemAdjustment[];
  /** Warranties and care plans, or the parts of a bundle. */
  dependentCartItems?: CartItem[];
  /** Parts of a set: the option of the set that the part was chosen for. */
  dependentItemDetails?: { itemChoiceKey?: string };
  globalConfigErrors?: { errorCode?: string; errorMessage?: string }[];
  potentialPromotion?: string;
  attributes?: Attributes & { categoryNames?: string[] };
  internalAttributes?: Attributes;
}

interface FulfillmentItem {
  cartItemId: string;
  quantity?: number;
  internalAttributes?: Attributes;
}

export interface FulfillmentOption {
  name: string;
  description?: string;
  fulfillmentPriceCalculated?: Money;
  /** Tells whether collection points take cash. */
  isCodAvailable?: boolean;
}

export interface FulfillmentGroup {
  referenceNumber?: number | string;
  /** "SHIP", "CONCEPT_DELIVERY", "PICKUP", "VIRTUAL", or one that contains "DROPSHIP-". */
  type: string;
  fulfillmentOption?: { name?: string };
  totalFulfillmentPrice?: Money;
  /** What the oldest orders call that price. */
  chargeName?: string;
  address?: Attributes;
  /** The store that hands it over. */
  inventoryLocationReference?: string;
  attributes?: Attributes;
  adjustments?: ItemAdjustment[];
  /** The day and the window of large items. */
  gdmsDeliveryDate?: string;
  gdmsSlotStartTime?: string;
  gdmsSlotEndTime?: string;
  gdmdSlotId?: string;
  gdmsDeliveryPriority?: string;
  fulfillmentItems?: FulfillmentItem[];
}

export interface CartAlert {
  type: string;
  additionalAttributes?: { productNames?: string[] };
}

export interface BroadleafCart {
  id: string;
  version: number;
  status?: string;
  cartItems?: CartItem[];
  fulfillmentGroups?: FulfillmentGroup[];
  cartPricing?: Partial<
    Record<
      | 'subtotal'
      | 'total'
      | 'totalTax'
      | 'adjustmentsTotal'
      | 'fulfillmentTotal'
      | 'feesTotal'
      | 'smartPayCharge',
      Money
    >
  >;
  actualCartTotal?: Money;
  offerCodes?: string[];
  adjustments?: ItemAdjustment[];
  cartAlerts?: CartAlert[];
  dcnVoucherList?: Record<string, unknown>[];
  giftCardList?: Record<string, unknown>[];
  creditAccountNumber?: string;
  storeCreditAmount?: Money;
  totalPriceInUSD?: Money;
  loyaltyRedeemedPointsAmount?: Money;
  orderNumber?: string;
  customerRef?: { customerId?: string; fullName?: string };
  loyaltyPoints?: number;
  attributes?: Attributes;
  internalAttributes?: Attributes;
}
