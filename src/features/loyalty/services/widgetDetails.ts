import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import {
  AccountEnquiryStatus as Found,
  type Loyalty,
  LoyaltyMemberLinkingStatus as Status,
} from '@/models/Loyalty';

export type WidgetOrigin = 'basket' | 'orderConfirmation';

type WidgetState = 'none' | 'guest' | 'link' | 'enroll' | 'create' | 'linked' | 'creating';

const OPEN: string[] = [Status.UnLinked, Status.VerificationCompleted];

/** Chooses the content of the points widget. */
export function widgetState(
  record: Loyalty | null,
  {
    origin,
    isSignedIn,
    isGuestMember,
    hasNumber,
    isNotMine,
  }: {
    origin: WidgetOrigin;
    isSignedIn: boolean;
    isGuestMember: boolean;
    hasNumber: boolean;
    isNotMine: boolean;
  },
): WidgetState {
  const { shouldEnableFullFlow, showEnrollWidgetInBasket } = ConfigHelper.getOvantiVisibilityConfig();
  const invitation = origin === 'basket' ? 'none' : 'enroll';
  if (!isSignedIn) return isGuestMember ? 'linked' : 'guest';
  if (!record || (origin === 'basket' && !shouldEnableFullFlow)) return 'none';
  if (record.isLinkedToUser) return 'linked';
  if (record.isAccountCreationInProgress) return 'creating';
  if (!OPEN.includes(record.memberLinkingStatus)) return invitation;
  if (record.accountEnquiryStatus === Found.UnLinkedAccount) return isNotMine ? invitation : 'link';
  if (record.accountEnquiryStatus === Found.NoAccount && hasNumber) return 'create';
  return showEnrollWidgetInBasket ? 'enroll' : invitation;
}

interface Details {
  title: TextKey;
  text: TextKey;
  button?: TextKey;
}

const joinInvitation: Details = {
  title: 'checkOut:ovantiPointDontMissOutTitle',
  text: 'checkOut:earnOvantiByCreateAcccount',
  button: 'myAccount:joinOvanti',
};
const link: Details = {
  title: 'checkOut:ovantiLinkTitle',
  text: 'checkOut:ovantiLinkSubTitle',
  button: 'checkOut:ovantiWidgetLinkBtnText',
};
const basketPoints: Details = {
  title: 'myAccount:yourOrderWillEarnYouOvantiPoints',
  text: 'checkOut:ovantiPointsEarnedSubTitleThankyou',
};
const orderPoints: Details = {
  title: 'checkOut:ovantiEarnedThankyouTitle',
  text: 'checkOut:ovantiPointsEarnedSubTitleThankyou',
  button: 'checkOut:ovantiWidgetMyOvantiAccountText',
};

const DETAILS: Record<WidgetOrigin, Record<Exclude<WidgetState, 'none'>, Details>> = {
  basket: {
    guest: joinInvitation,
    create: {
      title: 'checkOut:ovantiCreateTitle',
      text: 'checkOut:earnOvantiByCreateAcccount',
      button: 'checkOut:ovantiWidgetCreateBtnText',
    },
    link,
    enroll: { ...joinInvitation, button: undefined },
    linked: basketPoints,
    creating: basketPoints,
  },
  orderConfirmation: {
    guest: {
      title: 'checkOut:ovantiGuestTitleThankyou',
      text: 'checkOut:ovantiEnrollSubTitleThankyou',
      button: 'myAccount:joinOvanti',
    },
    create: joinInvitation,
    link,
    enroll: joinInvitation,
    linked: orderPoints,
    creating: orderPoints,
  },
};

export const widgetDetails = (state: WidgetState, origin: WidgetOrigin): Details | undefined =>
  state === 'none' ? undefined : DETAILS[origin][state];
