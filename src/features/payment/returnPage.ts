import { type HtmlNode, parseHtml } from '@/components/html/parseHtml';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';

/** Ends of the addresses that gateways and banks send the shopper back to. */
const ENDS = isHybris
  ? ['/payments/add-payment', '/payments/parseSubcriptionResponse']
  : ['/payments/customer/add-payment', '/checkout/parseSubcriptionResponse', '/checkout/parseSubscription'];

const partsOf = (address: string) => /^(https?:\/\/[^/?#]+)([^?#]*)/i.exec(address)?.slice(1) ?? ['', ''];

const shopHosts = (): string[] => [ConfigHelper.getBaseUrl, ConfigHelper.getHtmlDomainName()];

const textOf = ({ data, children }: HtmlNode): string => data + children.map(textOf).join('');

const find = (node: HtmlNode, name: string): HtmlNode | undefined =>
  node.name === name ? node : node.children.map((child) => find(child, name)).find(Boolean);

/** Some web views deliver an answer as XML: one element for each field, repeated for lists. */
function readElements(markup: string): unknown {
  const fields: Record<string, unknown> = {};
  for (const [, name, inner] of markup.matchAll(/<([\w-]+)[^>]*>([\s\S]*?)<\/\1>/g)) {
    const value = readElements(inner);
    fields[name] = name in fields ? [fields[name], value].flat() : value;
  }
  if (Object.keys(fields).length > 0) return fields;
  const text = markup.trim();
  return text === 'true' || text === 'false' ? text === 'true' : text;
}

/** The back end's page on which a payment elsewhere ends, with its outcome as a text for the app alone. */
export const returnPage = {
  /** Hosts that may report the result. */
  hosts: shopHosts,
  /** A bank's page may carry the address among its own parameters, and is not meant by it. */
  isAt(address: string): boolean {
    const [host, path] = partsOf(address);
    const isOwn = shopHosts().some((own) => partsOf(own)[0].toLowerCase() === host.toLowerCase());
    return host !== '' && isOwn && ENDS.some((end) => path.endsWith(end));
  },
  /** The record that a page's markup shows; nothing when it shows none. */
  read(markup: unknown): unknown {
    if (typeof markup !== 'string') return undefined;
    const pre = find(parseHtml(markup), 'pre');
    if (!pre) {
      const elements = /<qRTCheckout[^>]*>([\s\S]*)<\/qRTCheckout>/i.exec(markup)?.[1];
      return elements === undefined ? undefined : readElements(elements);
    }
    try {
      return JSON.parse(textOf(pre));
    } catch {
      return undefined;
    }
  },
};
