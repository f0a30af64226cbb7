import { useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { findChoice, isSizeOption, variantOptionsOf } from '@/features/product/broadleaf/variants/options';
import { type VariantChoice, valuesOffered } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';
import type { SizeGuideParams } from '../screens/SizeGuideScreen';

const USUAL_GUIDE = '19';

interface Settings {
  navigation: AppNavigation;
  choice?: VariantChoice;
  choose: (option: ProductOption, value: Choice) => void;
  isTokenLook: boolean;
  /** The sheet with the sizes. */
  sizeSheet: Pick<ChoicePrompt, 'isOpen' | 'setOpen'>;
}

/** Loads the size guide and opens it. The size sheet is hidden meanwhile. */
export function useSizeGuide(settings: Settings) {
  const latest = useLatest(settings);
  const [guide, setGuide] = useState<{ html: string; restoreSheet: () => void }>();

  async function open(): Promise<void> {
    const { navigation, choice, isTokenLook, sizeSheet } = latest.current;
    const option = choice && variantOptionsOf(choice.productData).find(isSizeOption);
    if (!option || !navigation.isFocused()) return;
    const restoreSheet = () => sizeSheet.setOpen(sizeSheet.isOpen);
    sizeSheet.setOpen(false);
    const offeredSizes = valuesOffered(choice, option);
    try {
      const template = choice.productData.sizeGuideTemplateId || USUAL_GUIDE;
      const html = await BrowseRepository.getSizeGuide(template, isTokenLook);
      // A shopper who has left the page stays where they are.
      if (!navigation.isFocused()) return;
      if (!ConfigHelper.isDynamicSizeGuideEnabled()) {
        setGuide({ html, restoreSheet });
        return;
      }
      navigation.push('sizeGuide', {
        html,
        sizes: offeredSizes.map(({ label }) => label),
        selected: findChoice(choice.selectedVariantOptions, option)?.label ?? '',
        onSizePress(size) {
          const value = offeredSizes.find(({ label }) => label === size);
          if (value) latest.current.choose(option, value);
        },
        onGoBack: restoreSheet,
      } satisfies SizeGuideParams);
    } catch (error) {
      Logger.warn('Loading the size guide failed', error);
      restoreSheet();
      AlertHelper.error({ message: I18nService.t('common:genericError') });
    }
  }

  const [openOnce] = useState(() => singleFlight(open));
  return {
    open: openOnce,
    /** Some shops show the guide over the page. */
    html: guide?.html,
    close(): void {
      setGuide(undefined);
      guide?.restoreSheet();
    },
  };
}
