import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAppNavigation, useParams } from '@/app/navigation/useAppNavigation';
import { LinkText } from '@/components/text/LinkText';
import { ConfigHelper } from '@/config/ConfigHelper';
import { sizeVariantProductDetails } from '@/features/product/broadleaf/variants/sizeVariantPrices';
import { stockOf } from '@/features/product/broadleaf/variants/variantChoice';
import { theme } from '@/theme/theme';
import { AddedSheet } from '../components/AddedSheet';
import { BasketBar } from '../components/BasketBar';
import { CityChoice } from '../components/CityChoice';
import { FactRows } from '../components/FactRows';
import { LookList } from '../components/LookList';
import { PageOutline } from '../components/PageOutline';
import { PriceBlock } from '../components/PriceBlock';
import { ProductGallery } from '../components/ProductGallery';
import { ProductMissing } from '../components/ProductMissing';
import { ProductPage } from '../components/ProductPage';
import { ProductTitle } from '../components/ProductTitle';
import { ProductWords } from '../components/ProductWords';
import { QuantityStepper } from '../components/QuantityStepper';
import { SizeSheet } from '../components/SizeSheet';
import { frameHeight } from '../galleryPages';
import { useDeliveryFacts } from '../hooks/useDeliveryFacts';
import { useWaysOn } from '../hooks/useWaysOn';
import type { BLProductParams } from './BLProductParams';
import { BLColours, BLSizes } from './BLVariantChoices';
import { catalogueFacts, picturesOf, pricesOf } from './catalogueFacts';
import { RecipientForm } from './RecipientForm';
import { useBLProductDetails } from './useBLProductDetails';

/** A product of the Broadleaf catalogue, and what a shopper does with it. */
export function BLProductDetailsScreenNew() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { name: knownName = '', preFetchImage, isPLPSquareImage, listed } = useParams<BLProductParams>();
  const page = useBLProductDetails(navigation);
  const { choice, stock, status, city, look, moves, otherSizes, added } = page;
  const { viewBasket, explore, openLink } = useWaysOn(navigation, moves.goBack);
  const facts = useDeliveryFacts({});
  const pages = useMemo(() => (choice ? picturesOf(choice, ConfigHelper.isPDPVideoEnabled()) : []), [choice]);

  if (status === 'missing') {
    return <ProductMissing onBackPress={moves.goBack} onRetryPress={page.load} onExplore={explore} />;
  }

  const isReady = status === 'ready' && choice !== undefined;
  const words = choice && catalogueFacts(choice.productData);
  const name = words?.name || knownName;
  const brand = words?.brand || (listed?.brand ?? '');
  const { price, wasPrice } = choice ? pricesOf(choice) : { price: 0, wasPrice: 0, ...listed };
  const range = choice && !choice.productVariant && sizeVariantProductDetails(choice.dependantVariants);
  const left = choice && stockOf(choice, stock);
  const pictureHeight = frameHeight(theme.viewport.width, isPLPSquareImage);

  const sizes = isReady && (
    <BLSizes
      choice={choice}
      stock={stock}
      choose={page.choose}
      missingSize={page.missingSize}
      furtherSizes={otherSizes.furtherSizes}
      onFurtherSizePress={otherSizes.openFurtherSizes}
      onSizeGuidePress={choice.productData.sizeGuideTemplateId ? page.onSizeGuidePress : undefined}
    />
  );

  return (
    <ProductPage
      navigation={navigation}
      brand={brand}
      name={name}
      onBackPress={moves.goBack}
      pictureHeight={pictureHeight}
      gallery={
        <ProductGallery pages={pages} height={pictureHeight} firstPicture={preFetchImage} name={name} />
      }
      footer={
        <BasketBar
          price={price}
          isBusy={!isReady || page.isLoading}
          isSoldOut={left === 0}
          onAddPress={page.onPressBasket}
        />
      }
    >
      {name !== '' && (
        <View style={{ gap: 12 }}>
          <ProductTitle brand={brand} name={name} rating={listed?.rating} reviewCount={listed?.reviewCount} />
          <PriceBlock
            price={price}
            wasPrice={wasPrice}
            range={range ? range.sizeVariantPriceRange : undefined}
          />
        </View>
      )}
      {!isReady && <PageOutline hasTitle={name !== ''} />}
      {isReady && (
        <>
          <BLColours choice={choice} stock={stock} choose={page.choose} />
          {sizes}
          {otherSizes.hasRegularSizes && (
            <LinkText style={{ textDecorationLine: 'underline' }} onPress={otherSizes.openRegularSizes}>
              {t('discovery:regularSizes')}
            </LinkText>
          )}
          {ConfigHelper.getQuantitySelector() && left !== 0 && (
            <QuantityStepper quantity={page.quantity} most={left ?? 1} onChange={page.setQuantity} />
          )}
          {page.recipientForm && <RecipientForm form={page.recipientForm} />}
          {city.isNeeded && <CityChoice city={city} />}
          <FactRows title={t('discovery:deliveryAndReturns')} facts={facts} />
          <ProductWords
            description={words?.description ?? ''}
            highlights={words?.highlights}
            onLinkPress={openLink}
          />
          <LookList
            items={look.items}
            isBusy={page.isLoading}
            onItemPress={moves.openTile}
            onAddPress={look.addOne}
            onChoose={look.choose}
            onColourPress={look.changeColour}
            onAddAllPress={look.addChosen}
          />
          <SizeSheet
            isVisible={page.isSizeSheetOpen}
            onClose={page.closeSizeSheet}
            actionTitle={t('discovery:addToBasket')}
            isBusy={page.isLoading}
            onActionPress={page.onPressBasket}
          >
            {sizes}
          </SizeSheet>
        </>
      )}
      <AddedSheet
        isVisible={page.isAddedShown}
        products={added}
        onClose={page.closeAdded}
        onViewBasketPress={() => {
          page.closeAdded();
          viewBasket();
        }}
        onContinuePress={page.closeAdded}
      />
    </ProductPage>
  );
}
