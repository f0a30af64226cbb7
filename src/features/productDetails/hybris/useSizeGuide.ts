import { useState } from 'react';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';
import type { SizeGuideParams } from '../screens/SizeGuideScreen';

interface Settings {
  navigation: AppNavigation;
  product?: Pick<ProductDetail, 'productCode' | 'sizeGuideCode'>;
  /** Sizes of the chosen colour. */
  sizes: readonly { code: string; size: string }[];
  /** Name of the chosen size. */
  selected: string;
  chooseSize: (code: string) => void;
  /** The sheet in which sizes are chosen. */
  sizeSheet: Pick<ChoicePrompt, 'isOpen' | 'setOpen'>;
}

/** Loads the size guide and opens it. The size sheet is hidden meanwhile. */
export function useSizeGuide(settings: Settings) {
  const latest = useLatest(settings);

  async function open(): Promise<void> {
    const { navigation, product, sizes, selected, sizeSheet } = latest.current;
    if (!navigation.isFocused()) return;
    if (product) report(GAEvents.pdp, GAActions.sizeGuide, product.productCode);
    sizeSheet.setOpen(false);
    const restoreSheet = () => sizeSheet.setOpen(sizeSheet.isOpen);
    const html =
      product &&
      (await ProductDetailService.getSizeGuide(product.sizeGuideCode).then(
        ({ sizeGuideText }) => sizeGuideText,
        (error) => Logger.warn('Loading the size guide failed', messageOf(error)),
      ));
    // A shopper who has left the page stays where they are.
    if (!navigation.isFocused()) return;
    if (!html) {
      restoreSheet();
      AlertHelper.error({ message: apiErrorMessage() });
      return;
    }
    const isWebView = ConfigHelper.sizeGuideModalComponent();
    navigation.push(isWebView ? 'commonWebView' : 'sizeGuide', {
      html,
      sizes: sizes.map(({ size }) => size),
      selected,
      onSizePress(name) {
        const size = sizes.find((other) => other.size === name);
        if (size) latest.current.chooseSize(size.code);
      },
      onGoBack: restoreSheet,
    } satisfies SizeGuideParams);
  }

  const [openOnce] = useState(() => singleFlight(open));
  return openOnce;
}
