import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ExpressDeliveryTag } from '@/components/delivery/ExpressDeliveryTag';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { AverageRating } from '@/components/product/AverageRating';
import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import { TilePrice } from '@/components/product/TilePrice';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { openListingLink } from '@/features/listing/openListingLink';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { pricesFor } from '@/models/employeePrice';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ChoiceBody } from '../../components/ChoiceBody';
import { pagesOfGallery } from '../../components/gallery/galleryPages';
import { NotifySheet } from '../../components/NotifySheet';
import { OfferRows } from '../../components/OfferRows';
import { CityChoice } from '../../delivery/CityChoice';
import { isCityNeeded, saveWarehouse, useCity } from '../../delivery/useCity';
import { useSingleAction } from '../../hooks/useSingleAction';
import { OtherSizes } from '../../hybris/OtherSizes';
import { withFurtherSizes } from '../../hybris/sizes';
import { useSizeGuide } from '../../hybris/useSizeGuide';
import { coloursOf, findMatchingSize, isListedInStock, isMissingIn, pictureOf } from '../listedChoices';
import { addListedProduct } from './addListed';
import { finishAdd } from './finishAdd';
import { useListedProductLoader } from './useListedProductLoader';
import { useSheetDelivery } from './useSheetDelivery';
import { useArticleFacts, useSheetProduct } from './useSheetProduct';

interface Props extends QuickAddProps {
  /** The size by which the list is filtered, or that was pressed when this product replaced another one. */
  preferredSize?: string;
  onExchange: (product: SearchProduct, size?: string) => void;
}

/** Colour, size and city of a listed product. */
export function QuickAddSheet(props: Props) {
  const { product: pressed, onOpened, onClose, preferredSize, onExchange } = props;
  const { t } = useTranslation();
  const [colours] = useState(() => coloursOf(pressed));
  const [product, setProduct] = useState(pressed);
  const [wantedSize, setWantedSize] = useState(() => pressed.size.find(({ size }) => size === preferredSize));
  const [error, setError] = useState('');
  const otherProducts = useListedProductLoader(setError);
  const singleAction = useSingleAction();
  const city = useCity(isCityNeeded(pressed.isLargeItem));

  const sheetProduct = useSheetProduct(product);
  const sizes = product.size.map((one) => ({
    ...one,
    isInstock: sheetProduct.isInStock(one.code) ?? one.isInstock,
  }));
  const [onlySize] = sizes.length === 1 ? sizes : [];
  const size = onlySize ?? findMatchingSize(sizes, wantedSize);
  const isSizeInStock = sizes.length > 0 ? size?.isInstock : sheetProduct.isInStock(product.id);
  const isSoldOut = !isListedInStock(product) || isSizeInStock === false;
  const isGone = isSoldOut || isMissingIn(product, city.warehouse);
  const facts = useArticleFacts(product, size?.code, sheetProduct.variant);
  const isEmployee = useSelector(UserSelector.isEmployee);
  const gallery = pagesOfGallery(sheetProduct.variant?.galleryImages ?? [], {
    withVideos: false,
    format: product.imageFormat,
  });
  const pictures = gallery.length > 0 ? gallery : [{ url: pictureOf(product), isVideo: false }];
  const { isFast, dayOf } = useSheetDelivery(product);
  const expressDay = isGone ? undefined : dayOf(size?.code);
  const choices = withFurtherSizes(
    sizes.map(({ code, size: label, isInstock }) => ({
      code,
      label,
      isSoldOut: !isInstock,
      isFast: isFast(code),
    })),
    sheetProduct.product,
  );
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState(props.mayOpen ?? true);
  // The sheet opens again when the shopper returns from another screen.
  useEffect(() => navigation.addListener('focus', () => setOpen(true)), [navigation]);
  const [isNotifying, setNotifying] = useState(false);

  function chooseSize(code: string): void {
    setWantedSize(sizes.find((one) => one.code === code));
    setError('');
  }
  const onSizeGuidePress = useSizeGuide({
    navigation,
    product: sheetProduct.product,
    sizes,
    selected: size?.size ?? '',
    chooseSize,
    sizeSheet: { isOpen, setOpen },
  });

  function chooseCity(code: string): void {
    city.chooseCity(code);
    setError('');
  }

  function openOffer(address: string): void {
    setOpen(false);
    openListingLink(address, navigation);
  }

  const chooseColour = (code: string) => otherProducts.load(code, setProduct);
  const exchange = (code = sheetProduct.product?.extendedProductCode ?? '', pressedName?: string) =>
    otherProducts.load(code, (found) => onExchange(found, pressedName), product.color);

  function add(): void {
    if (city.isMissing) setError(t('discovery:chooseCity'));
    else if (sizes.length > 0 && !size) setError(t('discovery:selectASize'));
    else singleAction.run(() => addArticle(size?.code ?? product.id));
  }

  async function addArticle(code: string): Promise<void> {
    setError('');
    const refusal = await addListedProduct(props, {
      product: facts.chosen ?? product,
      code,
      selectedSize: size?.code,
      regionCode: city.selectedCity,
      threshold: sheetProduct.product?.threshold,
    });
    if (refusal !== undefined) {
      setError(refusal);
      return;
    }
    saveWarehouse(city);
    const choice = {
      colour: sheetProduct.colourNameOf(product.id) || product.color,
      size: size?.size ?? '',
    };
    const added = {
      code,
      name: product.name,
      picture: pictures[0].url,
      choice: wordList([choice.colour, choice.size]),
      price: pricesFor(facts, isEmployee).price,
    };
    finishAdd(props, added, choice);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: pressed once, opened once
  useEffect(() => {
    if (isOpen) onOpened?.();
    else onClose();
  }, []);

  if (isNotifying || (isSoldOut && sizes.length < 2 && colours.length === 1))
    return <NotifySheet productId={size?.code ?? product.id} isVisible={isOpen} onClose={onClose} />;
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      aria-label={t('discovery:addListed', { product: pressed.name })}
      testID="quickAddSheet"
      content={
        <ChoiceBody
          pictures={pictures}
          isSquare={product.imageFormat.toUpperCase() === 'SQUARE'}
          name={product.name}
          price={
            <>
              <TilePrice {...pricesFor(facts, isEmployee)} />
              <AverageRating rating={product.reviewAvgRating} />
            </>
          }
          error={error}
          action={{
            title: t(isGone ? 'discovery:notifyMe' : 'discovery:addToBasket'),
            isBusy: singleAction.isLoading || otherProducts.pendingCode !== '',
            onPress: isGone ? () => setNotifying(true) : add,
            testID: 'btnAddToBasketButton',
            testIdTitle: 'ttlAddToBasketButton',
          }}
        >
          {expressDay !== undefined && <ExpressDeliveryTag deliveryText={expressDay} showGradient />}
          {facts.offers.length > 0 && <OfferRows offers={facts.offers} onPress={openOffer} />}
          {colours.length > 1 && (
            <ColourSwatches
              title={t('discovery:colors')}
              colours={colours.map((colour) => ({
                ...colour,
                name: sheetProduct.colourNameOf(colour.code) || colour.name,
                isSoldOut: sheetProduct.isInStock(colour.code) === false,
                isFast: sizes.length === 0 && isFast(colour.code),
              }))}
              selected={colours.find(({ code }) => code === otherProducts.pendingCode)?.code ?? product.id}
              onSelect={chooseColour}
            />
          )}
          {sizes.length > 0 && (
            <SizeChips
              title={t('discovery:size')}
              sizes={choices}
              selected={size?.code ?? ''}
              onSelect={(code) => {
                const choice = choices.find((one) => one.code === code);
                if (choice?.isElsewhere) exchange(undefined, choice.label);
                else chooseSize(code);
              }}
              onSizeGuidePress={sheetProduct.product?.sizeGuideCode ? onSizeGuidePress : undefined}
              canChooseSoldOut
            />
          )}
          {sheetProduct.product && (
            <OtherSizes
              product={sheetProduct.product}
              onGroupedSizePress={(code) => exchange(code)}
              onRegularSizesPress={() => exchange()}
            />
          )}
          {city.isNeeded && <CityChoice city={{ ...city, chooseCity }} />}
        </ChoiceBody>
      }
    />
  );
}
