import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ExpressDeliveryTag } from '@/components/delivery/ExpressDeliveryTag';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AverageRating } from '@/components/product/AverageRating';
import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { openListingLink } from '@/features/listing/openListingLink';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { pricesFor } from '@/models/employeePrice';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';
import { ChoiceBody } from '../components/ChoiceBody';
import { pagesOfGallery } from '../components/gallery/galleryPages';
import { NotifySheet } from '../components/NotifySheet';
import { OfferRows } from '../components/OfferRows';
import { CityChoice } from '../delivery/CityChoice';
import { useCity } from '../delivery/useCity';
import { OtherSizes } from '../hybris/OtherSizes';
import { withFurtherSizes } from '../hybris/sizes';
import { useSizeGuide } from '../hybris/useSizeGuide';
import { addListed } from './hybris/addListed';
import { useOtherListed } from './hybris/useOtherListed';
import { useArticleFacts, useSheetProduct } from './hybris/useSheetProduct';
import { coloursOf, isMissingIn, sizeLike } from './listedChoices';
import { useSheetDelivery } from './useSheetDelivery';

const isThere = ({ inStock }: SearchProduct): boolean => inStock !== false && inStock !== 0;

interface SheetProps extends QuickAddProps {
  /** True when it was chosen in the sheet, in place of the pressed product. */
  isExchanged: boolean;
  /** The size that was pressed for it. */
  pressedSize?: string;
  onExchange: (product: SearchProduct, size?: string) => void;
}

function QuickAddSheet({
  product: pressed,
  list,
  vueRecoInfo,
  onAdded,
  onOpened,
  tell,
  onClose,
  isExchanged,
  pressedSize,
  onExchange,
  mayOpen = () => true,
}: SheetProps) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const [colours] = useState(() => coloursOf(pressed));
  const [product, setProduct] = useState(pressed);
  const [wished, setWished] = useState(() => pressed.size.find(({ size }) => size === pressedSize));
  const [error, setError] = useState('');
  const others = useOtherListed(setError);
  const [isBusy, setBusy] = useState(false);
  const isUnderWay = useRef(false);
  const city = useCity(pressed.isConceptDelivery && ConfigHelper.isKsa());

  const isDirect = !isExchanged && colours.length === 1 && product.size.length < 2 && !city.isNeeded;
  const whole = useSheetProduct(product, !isDirect);
  const sizes = product.size.map((one) => ({ ...one, isInstock: whole.isThere(one.code) ?? one.isInstock }));
  const [only] = sizes.length === 1 ? sizes : [];
  const size = only ?? sizeLike(sizes, wished);
  const isLeft = sizes.length > 0 ? size?.isInstock : whole.isThere(product.id);
  const isSoldOut = !isThere(product) || isLeft === false;
  const isGone = isSoldOut || isMissingIn(product, city.warehouse);
  const facts = useArticleFacts(product, isDirect ? '' : size?.code, whole.variant);
  const isEmployee = useSelector(UserSelector.isEmployee);
  const gallery = pagesOfGallery(whole.variant?.galleryImages ?? [], { withVideos: false });
  const listed = { url: product.imagePortrait || product.imageSquare, isVideo: false };
  const pictures = gallery.length > 0 ? gallery : [listed];
  const { isFast, dayOf } = useSheetDelivery(product, !isDirect);
  const expressDay = isGone ? undefined : dayOf(size?.code);
  const choices = withFurtherSizes(
    sizes.map(({ code, size: label, isInstock }) => ({
      code,
      label,
      isSoldOut: !isInstock,
      isFast: isFast(code),
    })),
    whole.product,
  );
  const navigation = useAppNavigation();
  const [isOpen, setOpen] = useState(mayOpen);
  // The sheet hides behind other screens and comes back.
  useEffect(() => navigation.addListener('focus', () => setOpen(true)), [navigation]);
  const [isNotifying, setNotifying] = useState(false);

  function chooseSize(code: string): void {
    setWished(sizes.find((one) => one.code === code));
    setError('');
  }
  const onSizeGuidePress = useSizeGuide({
    navigation,
    product: whole.product,
    sizes,
    selected: size?.size ?? '',
    chooseSize,
    questions: { isOpen, setOpen },
  });

  function openOffer(address: string): void {
    setOpen(false);
    openListingLink(address, { navigation, action: 'push' });
  }

  const chooseColour = (code: string) => others.load(code, setProduct);
  const exchange = (code = whole.product?.extendedProductCode ?? '', pressedName?: string) =>
    others.load(code, (found) => onExchange(found, pressedName), product.color);

  function refuse(message: string): void {
    if (isDirect) {
      AlertHelper.error({ message });
      onClose();
    } else setError(message);
  }

  function accepted(code: string): void {
    city.saveWarehouse();
    onAdded?.();
    if (tell) {
      const choice = wordList([whole.colourNameOf(product.id) || product.color, size?.size]);
      tell({
        code,
        name: product.name,
        picture: pictures[0].url,
        choice,
        price: pricesFor(facts, isEmployee).price,
      });
    } else AlertHelper.success({ message: t('discovery:addedListed', { product: product.name }) });
    onClose();
  }

  function add(): void {
    if (city.isMissing) setError(t('discovery:chooseCity'));
    else if (sizes.length > 0 && !size) setError(t('discovery:selectASize'));
    else if (!isUnderWay.current) put(size?.code ?? product.id);
  }

  async function put(code: string): Promise<void> {
    isUnderWay.current = true;
    setBusy(true);
    setError('');
    const refusal = await addListed(store, {
      pressed,
      product,
      code,
      selectedSize: size?.code,
      regionCode: city.selectedCity,
      threshold: whole.product?.threshold,
      list,
      vueRecoInfo,
    });
    isUnderWay.current = false;
    setBusy(false);
    if (refusal === undefined) accepted(code);
    else refuse(refusal);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: pressed once, added once
  useEffect(() => {
    if (isDirect && !isGone) add();
    else if (!isOpen) onClose();
    else onOpened?.();
  }, []);

  if (isNotifying || (isSoldOut && sizes.length < 2 && colours.length === 1))
    return <NotifySheet productId={size?.code ?? product.id} isVisible={isOpen} onClose={onClose} />;
  if (isDirect) return null;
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
          action={{
            title: t(isGone ? 'discovery:notifyMe' : 'discovery:addToBasket'),
            isBusy: isBusy || others.underWay !== '',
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
                name: whole.colourNameOf(colour.code) || colour.name,
                isSoldOut: whole.isThere(colour.code) === false,
                isFast: sizes.length === 0 && isFast(colour.code),
              }))}
              selected={colours.find(({ code }) => code === others.underWay)?.code ?? product.id}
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
              onSizeGuidePress={whole.product?.sizeGuideCode ? onSizeGuidePress : undefined}
              canChooseSoldOut
            />
          )}
          {whole.product && (
            <OtherSizes
              product={whole.product}
              onGroupedSizePress={(code) => exchange(code)}
              onRegularSizesPress={() => exchange()}
            />
          )}
          {city.isNeeded && <CityChoice city={city} />}
          {error !== '' && (
            <Text role="alert" textType="bold" style={{ color: theme.colors.errorRed }}>
              {error}
            </Text>
          )}
        </ChoiceBody>
      }
    />
  );
}

/** Colour, size and city of a listed product, and its way into the basket. Without a choice it goes there at once. */
export function AddToBasketModal(props: QuickAddProps) {
  const [{ product, size }, setShown] = useState<{ product: SearchProduct; size?: string }>(props);
  return (
    <QuickAddSheet
      key={product.id}
      {...props}
      product={product}
      isExchanged={product !== props.product}
      pressedSize={size}
      onExchange={(other, pressedSize) => setShown({ product: other, size: pressedSize })}
    />
  );
}
