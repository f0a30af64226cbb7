import type { Language, Text } from '../catalogue/types';

interface CardOffer {
  /** First digits of the cards that have it. */
  bin: string;
  percent: number;
  title: Text;
  terms: Text;
}

/** Banks pay for a discount with their cards. */
const cardOffers: CardOffer[] = [
  {
    bin: '555555',
    percent: 10,
    title: { en: '10% off with Nordan Mastercard', ar: 'خصم 10% مع ماستركارد نوردان' },
    terms: {
      en: '<p>Taken off when you <b>pay with the card</b>.<br>It adds to other offers.</p>',
      ar: '<p>يُخصم عند <b>الدفع بالبطاقة</b>.<br>ويُضاف إلى العروض الأخرى.</p>',
    },
  },
];

/** The offers as both back ends write them. */
export const promoRecords = (language: Language) =>
  cardOffers.map(({ title, terms }) => ({
    description: title[language],
    tooltipDescription: terms[language],
  }));

export const offerFor = (bin = ''): CardOffer | undefined =>
  cardOffers.find((offer) => bin.startsWith(offer.bin));
