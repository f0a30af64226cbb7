import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { EmptySlot } from '@/components/state/EmptySlot';
import { ConfigHelper } from '@/config/ConfigHelper';
import { HomeSelector } from '../state/HomeSelector';

/** Pages without a message are missing here. */
const isShownOn = {
  plp: () => ConfigHelper.shouldShowEmptySlotPLPPage(),
  pdp: () => ConfigHelper.shouldShowEmptySlotPDPPage(),
  preBasket: () => ConfigHelper.shouldShowEmptySlotPreBasketPage(),
};
type Page = keyof typeof isShownOn;

interface Message {
  text: string;
  linkName?: string;
  linkUrl?: string;
  color?: string;
  linkColor?: string;
  backgroundColor?: string;
}

export const pageMessageOf = (state: RootState, page: Page): Message | undefined =>
  isShownOn[page]() ? (HomeSelector.emptySlotMessages(state, page) as Message | undefined) : undefined;

/** The shop's message on all pages of a kind. */
export function PageMessage({ page, onLinkPress }: { page: Page; onLinkPress: (address: string) => void }) {
  const message = useSelector((state: RootState) => pageMessageOf(state, page));
  if (!message) return null;
  return (
    <EmptySlot
      stripContent={message.text}
      linkInfo={message.linkName}
      linkUrl={message.linkUrl}
      fontColor={message.color}
      linkColor={message.linkColor}
      backgroundColorString={message.backgroundColor}
      onLinkPress={onLinkPress}
    />
  );
}
