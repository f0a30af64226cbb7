import { View } from 'react-native';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { I18nService } from '@/i18n/I18nService';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { WebFrame } from '@/platform/WebFrame';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';

/** Parameters of the maker's page. */
export interface FlexMediaParams {
  screenTitle: string;
  /** The maker's own number of the article. */
  mpn: string;
  brand: string;
}

/** Wraps the manufacturer's HTML fragment into a page that fits phones. */
const asPage = (html: string): string =>
  `<!doctype html><html dir="${I18nService.isRTL ? 'rtl' : 'ltr'}"><head>` +
  '<meta name="viewport" content="width=device-width,initial-scale=1">' +
  '<style>body{font-family:system-ui,sans-serif;margin:20px;color:#222}img{max-width:100%;height:auto}</style>' +
  `</head><body>${html}</body></html>`;

async function loadPage(mpn: string): Promise<string> {
  const { product_id: productId } = await ProductDetailService.getFlexProduct(mpn);
  if (!productId) throw new Error('The maker has written nothing about it');
  const { html } = await ProductDetailService.getFlexPage(productId);
  return asPage(html);
}

/** The maker's own page about a product. */
export function BLPDPFlexMediaScreen() {
  const { screenTitle = '', mpn = '', brand = '' } = useParams<'productDetailsFlexMedia'>();
  const { data: html, error, isLoading, reload } = usePageData(loadPage, mpn);
  return (
    <ToolbarPage title={brand || screenTitle}>
      <View style={styles.whole}>
        {error !== '' && <ErrorRetryView onPress={reload} />}
        {isLoading && <LoadingSpinner visible />}
        {html && (
          <WebFrame
            source={{ html }}
            title={screenTitle}
            isPrivate
            style={styles.whole}
            testID="makersPage"
          />
        )}
      </View>
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  whole: { flex: 1 },
}));
