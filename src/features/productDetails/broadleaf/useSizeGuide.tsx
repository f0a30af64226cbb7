import { useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { Choice, ProductOption } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { findChoice, isSizeOption, variantOptionsOf } from '@/features/product/broadleaf/variants/options';
import { type VariantChoice, valuesOffered } from '@/features/product/broadleaf/variants/variantChoice';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';
import { useSizeGuideOpener } from '../hooks/useSizeGuideOpener';
import type { SizeGuideParams } from '../screens/SizeGuideScreen';
import { SizeGuideWebModal } from './sections/SizeGuideWebModal';

const USUAL_GUIDE = '19';

interface Settings {
  navigation: AppNavigation;
  choice?: VariantChoice;
  choose: (option: ProductOption, value: Choice) => void;
  isTokenDesign: boolean;
  sizeSheet: Pick<ChoicePrompt, 'isOpen' | 'setOpen'>;
}

export function useSizeGuide({ navigation, choice, choose, isTokenDesign, sizeSheet }: Settings) {
  const [shownGuide, setShownGuide] = useState<SizeGuideParams>();
  const open = useSizeGuideOpener({
    navigation,
    sizeSheet,
    getGuide() {
      const option = choice && variantOptionsOf(choice.productData).find(isSizeOption);
      if (!option) return undefined;
      const offeredSizes = valuesOffered(choice, option);
      const template = choice.productData.sizeGuideTemplateId || USUAL_GUIDE;
      return {
        loadHtml: () => BrowseRepository.getSizeGuide(template, isTokenDesign),
        sizes: offeredSizes.map(({ label }) => label),
        selected: findChoice(choice.selectedVariantOptions, option)?.label ?? '',
        onSizePress(size) {
          const value = offeredSizes.find(({ label }) => label === size);
          if (value) choose(option, value);
        },
      };
    },
    show: (guide) =>
      ConfigHelper.isDynamicSizeGuideEnabled() ? navigation.push('sizeGuide', guide) : setShownGuide(guide),
  });
  return {
    open,
    /** Some shops show the guide over the page. */
    view: shownGuide && (
      <SizeGuideWebModal
        sizeGuideData={shownGuide.html}
        onClose={() => {
          setShownGuide(undefined);
          shownGuide.onGoBack();
        }}
      />
    ),
  };
}
