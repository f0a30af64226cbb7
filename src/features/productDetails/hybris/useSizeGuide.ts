import { report } from '@/features/analytics/services/report';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';
import { useSizeGuideOpener } from '../hooks/useSizeGuideOpener';

interface Settings {
  navigation: AppNavigation;
  product?: Pick<ProductDetail, 'productCode' | 'sizeGuideCode'>;
  /** Sizes of the chosen colour. */
  sizes: readonly { code: string; size: string }[];
  /** Name of the chosen size. */
  selected: string;
  chooseSize: (code: string) => void;
  sizeSheet: Pick<ChoicePrompt, 'isOpen' | 'setOpen'>;
}

export const useSizeGuide = ({ navigation, product, sizes, selected, chooseSize, sizeSheet }: Settings) =>
  useSizeGuideOpener({
    navigation,
    sizeSheet,
    getGuide: () =>
      product && {
        async loadHtml() {
          report('pdp', 'size_guide', product.productCode);
          return (await ProductDetailService.getSizeGuide(product.sizeGuideCode)).sizeGuideText;
        },
        sizes: sizes.map(({ size }) => size),
        selected,
        onSizePress(name) {
          const size = sizes.find((other) => other.size === name);
          if (size) chooseSize(size.code);
        },
      },
    show: (guide) => navigation.push('sizeGuide', guide),
  });
