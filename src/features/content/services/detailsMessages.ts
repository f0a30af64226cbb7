/*
 * Loads the content entry whose key is the site id plus a fixed ending, and sorts its slots into
 * two texts: the delivery message and the membership details. Missing texts become empty strings
 * and missing lists become empty ones, so callers needn't check for undefined.
 */
import { CommonService } from '@/api/CommonService';
import { removeEmptyContent } from '../transform/contentWalk';
import type { ContentAnswer } from '../transform/DeliveredContent';
import { ContentClient } from './ContentClient';

/** The editors' messages on all product pages. */
interface ProductDetailsMessages {
  deliveryMessage: { title: string; shortDescription: string };
  crestleInformation: { membershipTitle: string; membershipDetails: string[] };
}

interface Item {
  title?: string;
  description?: string;
  ShortDescription?: string;
}

interface Messages {
  slots?: { contentTypes?: { type?: string; title?: string; messages?: Item[]; items?: Item[] }[] }[];
}

const MEMBERSHIP = 'membership';

function getProductDetailsMessages(answer: ContentAnswer<Messages>): ProductDetailsMessages {
  const productMessages: ProductDetailsMessages = {
    deliveryMessage: { title: '', shortDescription: '' },
    crestleInformation: { membershipTitle: '', membershipDetails: [] },
  };
  // Later slots overwrite earlier ones of the same sort. With no content or no slots the loop
  // doesn't run and the empty texts above stay.
  for (const { contentTypes = [] } of removeEmptyContent(answer)?.slots ?? []) {
    // Only the first one of a slot is published.
    const [{ type, title = '', messages = [], items } = {}] = contentTypes;
    if (type === MEMBERSHIP) {
      productMessages.crestleInformation = {
        membershipTitle: title,
        membershipDetails: messages.map(({ description = '' }) => description),
      };
    } else if (items) {
      // Only the first item counts. An empty list gives two empty texts, and these replace the
      // message of an earlier slot too.
      const [{ title: heading = '', ShortDescription: shortDescription = '' } = {}] = items;
      productMessages.deliveryMessage = { title: heading, shortDescription };
    }
  }
  return productMessages;
}

export const loadDetailsMessages = async (): Promise<ProductDetailsMessages> =>
  getProductDetailsMessages(
    await ContentClient.byKey<Messages>(`${CommonService.getBasePathParams().siteId}-pdpmessages`),
  );
