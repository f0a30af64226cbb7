import { callNames } from '@/api/callNames';
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductDetail } from '@/models/ProductDetail';
import { numberInCode } from '@/utils/productCodes';

export interface StockLevel {
  /** A product's or variant's code without its brand part. */
  itemId: string;
  stockLevel: number;
}

interface Answer {
  lines?: { lineId: string | number; networkAvailabilities?: { totalAvailableQuantity: number }[] }[];
}

/** One line for the product and one for each variant, all from the product's own warehouses. */
const stockLines = ({ code, variants, distributionGroup }: ProductDetail) =>
  [code, ...variants.map((variant) => variant.code)].map((id, at) => ({
    deliveryMethod: 'SHP',
    distributionGroupId: distributionGroup,
    itemId: numberInCode(id),
    lineId: String(at + 1),
    productClass: 'GOOD',
    unitOfMeasure: 'EA',
  }));

/** Current stock from the service that the product names, with the key that came with the product. */
export async function fetchLiveStock(product: ProductDetail): Promise<StockLevel[]> {
  const { accessToken } = product.sviAccessToken;
  const requestLines = stockLines(product);
  const { lines = [] } = await outsideClient(ConfigHelper.getStockServiceURL()).request<Answer>(
    { method: 'post', url: product.atpEndPointURL, data: { lines: requestLines } },
    {
      apiName: callNames.products.getLiveStock,
      headers: { Authorization: `Bearer ${accessToken}`, 'Cache-Control': 'no-cache' },
    },
  );
  return requestLines.flatMap(({ lineId, itemId }) => {
    const [first] = lines.find((line) => String(line.lineId) === lineId)?.networkAvailabilities ?? [];
    return first ? [{ itemId, stockLevel: first.totalAvailableQuantity }] : [];
  });
}
