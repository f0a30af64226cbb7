import { ConfigHelper } from '@/config/ConfigHelper';

/** The address of a product's page in the web shop, from the readable part and the id. */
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
