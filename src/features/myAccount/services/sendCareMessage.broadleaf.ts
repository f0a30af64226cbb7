/*
 * Turns a care message into the ticket that the back end expects and posts it. The text is built
 * first and is the same for both ticket shapes: "Late" with only the city "Dubai" becomes "Late"
 * and, on a new line, "City: Dubai". Details that are empty leave no blank line.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import type { CareMessage } from './CareMessage';

/** The ticket has no fields for these, so they follow the text. */
const textWithDetails = ({ feedback, storeName, city, varnelRewardNumber }: CareMessage): string =>
  [feedback, storeName && `Store: ${storeName}`, city && `City: ${city}`, varnelRewardNumber]
    .filter(Boolean)
    .join('\n');

function ticketOf(message: CareMessage) {
  const { experience, fullName: name, email, mobileNumber, queries } = message;
  const text = textWithDetails(message);
  // The two shapes share no field names. Here the topic is the category and the experience is the
  // message, while the shopper's own words go into the body.
  if (ConfigHelper.isConceptVoltari()) {
    return {
      enquirySource: 'Web',
      enquiryCategory: queries,
      enquiryMessage: experience,
      messageBody: text,
      sender: { emailAddress: email, mobileNumber, name },
      sendEnquiry: false,
    };
  }
  return {
    description: text,
    email,
    name,
    phone: mobileNumber,
    subject: queries,
    custom_fields: {
      cf_feedbacktype: experience,
      cf_language: ConfigHelper.getLanguage(),
      cf_platformtype: 'Web',
      cf_site: 'ZENTO',
      cf_territory: ConfigHelper.getCountryCode(),
    },
  };
}

export async function sendCareMessage(message: CareMessage): Promise<void> {
  await BLCustomerRepository.postWriteToUsData(ticketOf(message));
}
