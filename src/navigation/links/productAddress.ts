import { ConfigHelper } from '@/config/ConfigHelper';

/** Where the web shop shows a product, by the readable part of its address and by its id. */
export function productAddress(path: string, id: string): string {
  const name = path.replace(/^\//, '');
  if (ConfigHelper.isConceptVoltari()) return `${ConfigHelper.getProductBaseURL()}/buy-${name}-p-${id}.html`;
  const shop = [
    ConfigHelper.getProductShareBaseUrl(),
    ConfigHelper.getCountryCode(),
    ConfigHelper.getLanguage(),
  ];
  return `${shop.join('/')}/buy-${name}/p/${id}`;
}
