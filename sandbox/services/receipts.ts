import { hybrisCode } from '../catalogue/catalogue';
import { concepts } from '../catalogue/concepts';
import { countries } from '../catalogue/countries';
import type { Language } from '../catalogue/types';
import { pointsFor } from '../loyalty/points';
import { type Purchase, purchasesOf } from '../orders/storePurchases';
import type { Account } from '../people/accounts';
import { amountText } from './amountText';
import type { PictureAddress } from './search/hits';

/** The reader of a receipt. */
export interface Reader {
  language: Language;
  address: PictureAddress;
}

/** Locales with the digits that the app writes in both languages. */
const LOCALES = { en: 'en-GB', ar: 'ar-EG-u-nu-latn' };

const PAGE = 10;
const RETURNED = 3;

const WORDS = {
  en: {
    bought: 'Purchased',
    returned: 'Returned',
    subtotal: 'Subtotal',
    tax: 'VAT',
    total: 'Total',
    card: 'Visa',
    points: 'Points earned',
    returns: 'Bring this receipt and the product within 14 days.',
    thanks: 'Thank you for shopping with us',
  },
  ar: {
    bought: 'تم الشراء',
    returned: 'تم الإرجاع',
    subtotal: 'المجموع الفرعي',
    tax: 'ضريبة القيمة المضافة',
    total: 'المجموع',
    card: 'فيزا',
    points: 'النقاط المكتسبة',
    returns: 'أحضر هذا الإيصال والمنتج خلال 14 يومًا.',
    thanks: 'شكرًا لتسوقك معنا',
  },
};

const moneyIn = ({ country }: Account) => {
  const digits = countries[country].decimals;
  return (value: number) => amountText(value, digits);
};

function receiptRecord(account: Account, purchase: Purchase, { language, address }: Reader) {
  const { store, lines, total, tax } = purchase;
  const words = WORDS[language];
  const money = moneyIn(account);
  return {
    orderNumber: purchase.number,
    orderDateTime: purchase.boughtAt.toLocaleString(LOCALES[language], {
      day: '2-digit',
      month: 'short',
      year: 'numeric',
      hour: 'numeric',
      minute: '2-digit',
      hourCycle: 'h12',
    }),
    storeName: store.name[language],
    location: store.address[language],
    concept: store.concept,
    status: purchase.isReturn ? words.returned : words.bought,
    statusCode: purchase.isReturn ? RETURNED : 1,
    currencyCode: countries[account.country].currency,
    totalQuantity: String(lines.reduce((sum, { quantity }) => sum + quantity, 0)),
    items: lines.map(({ product }) => {
      const picture = product.colours[0].media.find(({ type }) => type === 'image')?.picture;
      return {
        imageUrl: address(picture, 240, 360),
        itemId: hybrisCode(product, product.colours[0].id),
        itemName: product.name[language],
        productId: product.id,
        isEcomItem: true,
      };
    }),
    amountDetails: {
      amountDetailsList: [
        { key: words.subtotal, value: money(total - tax) },
        { key: words.tax, value: money(tax) },
        { key: words.total, value: money(total) },
      ],
    },
    tenderDetails: { tenderDetailsList: [{ key: words.card, value: money(total), keyId: 'VISA' }] },
    ovantiDetails: {
      ovantiDetailsList: purchase.isReturn
        ? []
        : [{ key: words.points, value: String(pointsFor(total, account.country)) }],
    },
    ...(purchase.hasFooter && {
      footerData: {
        storeTimingsValue: store.hours[language],
        storeReturnInfo1: words.returns,
        storeThankYouValue: words.thanks,
      },
    }),
  };
}

/** Purchases in the group's stores, the same at both back ends. */
export const receiptsOf = (account: Account, reader: Reader) => ({
  /** Pages count from 0. An unknown brand has none, and no brand means all. */
  page(currentPage = 0, brand = '') {
    const purchases = purchasesOf(account).filter(
      ({ store }) => !brand || store.concept === brand.toLowerCase(),
    );
    return {
      orderHistoryDataList: purchases
        .slice(currentPage * PAGE, (currentPage + 1) * PAGE)
        .map((purchase) => receiptRecord(account, purchase, reader)),
      pageNumber: currentPage,
      totalOrderCount: purchases.length,
    };
  },
  brands() {
    const codes = [...new Set(purchasesOf(account).map(({ store }) => store.concept))];
    return codes.map((code) => ({ name: concepts[code].name[reader.language], value: code }));
  },
  find(number = '', concept = '') {
    const purchase = purchasesOf(account).find(
      (one) => one.number === number && (!concept || one.store.concept === concept),
    );
    return purchase && receiptRecord(account, purchase, reader);
  },
  /** A purchase for printing, with every amount as a number. */
  printed(number = '') {
    const purchase = purchasesOf(account).find((one) => one.number === number);
    return (
      purchase && {
        items: purchase.lines.map(({ product, quantity, price }) => ({
          name: product.name[reader.language],
          quantity,
          totalPrice: quantity * price,
        })),
      }
    );
  },
});
