import { useMemo } from 'react';
import { LinkText } from '@/components/text/LinkText';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sizeVariantProductDetails } from '@/features/product/broadleaf/variants/sizeVariantPrices';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ProductView } from '../components/ProductView';
import { QuantityStepper } from '../components/QuantityStepper';
import { SizeProducts } from '../components/SizeProducts';
import { useDeliveryFacts } from '../hooks/useDeliveryFacts';
import type { BLProductParams } from './BLProductParams';
import { BLColours, BLSizes } from './BLVariantChoices';
import { catalogueFacts, isSoldInSquares, picturesOf, pricesOf } from './catalogueFacts';
import { PieceSheet } from './PieceSheet';
import { sizeProductsOf, sizeText } from './pageChoice';
import { RecipientForm } from './RecipientForm';
import { useAreaEstimate } from './useAreaEstimate';
import { useBLProductDetails } from './useBLProductDetails';

/** Begins anew for each product: a link may lead from one to another on the same screen. */
export function BLProductDetailsScreenNew() {
  const { skuId, objectId, productId, code } = useParams<BLProductParams>();
  return <CatalogueProductPage key={[skuId, objectId, productId, code].join()} />;
}

/** A product of the Broadleaf catalogue, and what a shopper does with it. */
function CatalogueProductPage() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { name = '', preFetchImage, isPLPSquareImage, listed } = useParams<BLProductParams>();
  const isSquare = isPLPSquareImage ?? isSoldInSquares();
  const page = useBLProductDetails(navigation);
  const { choice, stock, status, left, look, moves, otherSizes } = page;
  const facts = useDeliveryFacts({
    estimate: useAreaEstimate(),
    isVirtual: page.recipientForm !== undefined,
  });
  const pictures = useMemo(
    () => (choice ? picturesOf(choice, ConfigHelper.isPDPVideoEnabled(), isSquare) : []),
    [choice, isSquare],
  );

  const words = choice && catalogueFacts(choice.productData);
  const range = choice && !choice.productVariant && sizeVariantProductDetails(choice.dependantVariants);
  const sizeProducts = (choice ? sizeProductsOf(choice) : []).map(({ sourceProduct, size }) => ({
    value: sourceProduct,
    label: size[ConfigHelper.getLanguage()] ?? '',
  }));
  const shown = status === 'ready' && choice ? { choice, stock, choose: page.choose } : undefined;

  return (
    <ProductView
      navigation={navigation}
      moves={moves}
      isMissing={status === 'missing'}
      onRetryPress={page.load}
      name={words?.name || name}
      brand={words?.brand || (listed?.brand ?? '')}
      {...(choice ? pricesOf(choice) : { price: 0, wasPrice: 0, ...listed })}
      priceRange={range ? range.sizeVariantPriceRange : undefined}
      rating={listed?.rating}
      reviewCount={listed?.reviewCount}
      pictures={pictures}
      isSquare={isSquare}
      firstPicture={preFetchImage}
      isReady={shown !== undefined}
      colours={shown && <BLColours {...shown} />}
      sizes={
        shown && (
          <BLSizes
            {...shown}
            missingOf={page.missingOf}
            furtherSizes={otherSizes.furtherSizes}
            onFurtherSizePress={otherSizes.openFurtherSize}
            onSizeGuidePress={page.onSizeGuidePress}
          />
        )
      }
      furtherChoices={
        <>
          {choice && sizeProducts.length > 0 && (
            <SizeProducts
              sizes={[{ value: '', label: choice.productData.name ?? '' }, ...sizeProducts]}
              onChoose={(skuId) => moves.exchangeProduct({ skuId })}
            />
          )}
          {otherSizes.hasRegularSizes && (
            <LinkText style={{ textDecorationLine: 'underline' }} onPress={otherSizes.openRegularSizes}>
              {t('discovery:regularSizes')}
            </LinkText>
          )}
          {ConfigHelper.getQuantitySelector() && left !== 0 && (
            <QuantityStepper quantity={page.quantity} most={left ?? 1} onChange={page.setQuantity} />
          )}
          {page.recipientForm && <RecipientForm form={page.recipientForm} />}
          <PieceSheet state={look.sheet} isBusy={page.isLoading} onAddPress={look.addFromSheet} />
        </>
      }
      city={page.city}
      facts={facts}
      description={words?.description ?? ''}
      highlights={words?.highlights}
      look={{ ...look, isBusy: page.isLoading, onItemPress: moves.openTile }}
      asked={choice && { code: choice.productData.id, sku: choice.productData.sku }}
      kept={
        choice && {
          name: words?.name,
          sku: choice.productVariant?.sku ?? choice.dependantVariants[0]?.sku ?? choice.productData.sku,
          skuList: choice.dependantVariants.flatMap(({ sku }) => sku ?? []),
        }
      }
      isSoldOut={left === 0}
      article={choice?.productVariant?.sku ?? choice?.productData.sku ?? ''}
      size={choice && sizeText(choice)}
      isBusy={page.isBusy}
      onAddPress={page.onPressBasket}
      questions={page.questions}
      added={page.added}
    />
  );
}
