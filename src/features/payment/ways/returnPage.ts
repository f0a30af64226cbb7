import { CommerceClient } from '@/api/CommerceClient';
import { decodeEntities, type HtmlNode, parseHtml, textOf } from '@/components/html/parseHtml';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { parseJson } from '@/utils/parseJson';

/** Ends of the addresses that gateways and banks send the shopper back to, misspelt as the back ends have them. */
const RETURN_PATHS = isHybris
  ? ['/payments/add-payment', '/payments/parseSubcriptionResponse']
  : ['/payments/customer/add-payment', '/checkout/parseSubcriptionResponse', '/checkout/parseSubcription'];

const splitAddress = (address: string) =>
  /^(https?:\/\/[^/?#]+)([^?#]*)/i.exec(address)?.slice(1) ?? ['', ''];

/** The shop and its services may have hosts of their own. */
const getOwnHosts = (): string[] => [
  ConfigHelper.getApiBaseURL(),
  ConfigHelper.getHtmlDomainName(),
  CommerceClient.baseUrl,
  ConfigHelper.getBaseBLURL(),
];

const findElement = (node: HtmlNode, name: string): HtmlNode | undefined =>
  node.name === name ? node : node.children.map((child) => findElement(child, name)).find(Boolean);

/** Lists that are read without a model. Elsewhere the model turns a single element into a list. */
const LISTS = ['entries', 'consignments', 'appliedVouchersInfo'];

/** The JSON value of a text, unless a number would lose digits. */
function parseValue(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  return Number.isFinite(Number(text)) && String(Number(text)) === text ? Number(text) : text;
}

/** Some web views deliver an answer as XML: one element for each field, repeated for lists. */
function parseXml(markup: string): unknown {
  const openElements: { name?: string; text: string; fields: Record<string, unknown> }[] = [
    { text: '', fields: {} },
  ];
  for (const [, textBefore, end, name, isEmpty] of markup.matchAll(/([^<]*)<(\/?)([\w:-]+)[^>]*?(\/?)>/g)) {
    openElements[0].text += textBefore;
    if (!end) openElements.unshift({ name, text: '', fields: {} });
    if ((!end && !isEmpty) || openElements[0].name !== name) continue;
    const [{ text, fields }, { fields: parentFields }] = openElements;
    openElements.shift();
    const value = Object.keys(fields).length > 0 ? fields : parseValue(decodeEntities(text.trim()));
    // Nobody can tell whether an empty one is a text, a list or a record.
    if (value === '') continue;
    const isList = name in parentFields || LISTS.includes(name);
    parentFields[name] = isList ? [parentFields[name] ?? [], value].flat() : value;
  }
  return openElements.at(-1)?.fields;
}

/** The back end's page at the end of an external payment. Its content is the outcome, written for the app. */
export const returnPage = {
  /** Hosts that may report the result. */
  getHosts: getOwnHosts,
  /** Looks at host and path only: a bank's page may have this address among its parameters. */
  matches(address: string): boolean {
    const [host, path] = splitAddress(address);
    const isOwnHost = getOwnHosts().some(
      (ownHost) => splitAddress(ownHost)[0].toLowerCase() === host.toLowerCase(),
    );
    return host !== '' && isOwnHost && RETURN_PATHS.some((end) => path.endsWith(end));
  },
  /** The record in a page's markup; undefined without one. */
  readRecord(markup: unknown): unknown {
    if (typeof markup !== 'string') return undefined;
    const pre = findElement(parseHtml(markup), 'pre');
    if (!pre) {
      const [, record] = /<qRTCheckout[^>]*>([\s\S]*)<\/qRTCheckout>/i.exec(markup) ?? [];
      // An iPhone posts the elements alone, without a page around them.
      const elements = record ?? (/<body/i.test(markup) ? undefined : markup);
      return elements === undefined ? undefined : parseXml(elements);
    }
    return parseJson(textOf(pre));
  },
};
