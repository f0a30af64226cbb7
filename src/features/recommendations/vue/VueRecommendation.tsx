import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ProductRail } from '@/components/product/ProductRail';
import { ProductRailSkeletonLoader } from '@/components/state/ProductRailSkeletonLoader';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import { useRequest } from '@/store/useRequest';
import { createStyles } from '@/theme/createStyles';
import { type RailButtons, RailProductTile } from '../components/RailProductTile';
import { useRailTitle, vueSlot } from '../components/useRailTitle';
import { useReached } from '../components/useReached';
import { fetchVueRails, type VueRequest, type VueResponse } from './fetchVueRails';
import { type AddRecord, addRecord, type Shown, vueReports } from './vueReports';
import { vueTile } from './vueTile';

const NO_RAILS: VueResponse = { modules: [], correlationId: '' };

interface Props extends VueRequest, Omit<RailButtons, 'onAddPress'> {
  /** True once the shopper has scrolled to the rails. Without it each rail detects this itself. */
  isReached?: boolean;
  shouldShowLoader?: boolean;
  /** Called with whether there are products, and the id of the answer. */
  didLoadProducts?: (hasProducts: boolean, correlationId: string) => void;
  /** Called with the id of the answer that contained the product. */
  onProductPress: (product: SearchProduct, index: number, correlationId: string) => void;
  /** Adds a product without opening it. */
  onAddPress?: (product: SearchProduct, record: AddRecord) => void;
}

/**
 * Asks once for each context of the page; an answer for an earlier one is dropped. Rails stay until the next ones come,
 * but never with another product, category or shopper.
 */
function useRails(request: VueRequest, isWanted: boolean, didLoadProducts: Props['didLoadProducts']) {
  const { customerId, productId, listingDetails } = request;
  const context = JSON.stringify(request);
  const subject = JSON.stringify([customerId, productId, listingDetails?.category]);
  const { data, failures, reload } = useRequest(() => fetchVueRails(request), subject);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each context
  useEffect(() => {
    if (isWanted) reload();
  }, [context, isWanted, reload]);
  const answer = data ?? (failures > 0 ? NO_RAILS : undefined);
  const onLoaded = useEffectEvent(didLoadProducts ?? (() => {}));
  useEffect(() => {
    if (answer) onLoaded(answer.modules.length > 0, answer.correlationId);
  }, [answer]);
  return isWanted ? answer : undefined;
}

interface RailProps
  extends Shown,
    Pick<Props, 'isReached' | 'heartsOn' | 'onListPress' | 'onProductPress' | 'onAddPress'> {
  isEmployee: boolean;
}

function VueRail({
  isReached,
  heartsOn,
  onListPress,
  onProductPress,
  onAddPress,
  isEmployee,
  ...shown
}: RailProps) {
  const { module, page, correlationId } = shown;
  const frame = useRef<View>(null);
  const isReachedNow = useReached(frame, true, isReached);
  const isSeen = isReachedNow || !ConfigHelper.shouldSendRecoImpressionLazy(page);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each rail of an answer is seen once.
  useEffect(() => {
    if (isSeen) vueReports.seen(shown);
  }, [isSeen, module]);
  const title = useRailTitle(vueSlot(page, module.slot_id), module.titleOn(page));
  return (
    <View ref={frame} style={styles.rail} testID={`vueRail_${module.slot_id}`}>
      <ProductRail
        title={title}
        products={module.data}
        kindOf={module.hasTabs(page) ? ({ kind }) => kind : undefined}
        renderTile={(product, index) => {
          const tile = vueTile(product, isEmployee);
          return (
            <RailProductTile
              product={tile}
              index={index}
              heartsOn={heartsOn}
              onListPress={onListPress}
              onAddPress={onAddPress && (() => onAddPress(tile, addRecord(shown, product.id)))}
              onPress={() => {
                vueReports.pressed(shown, product.id);
                onProductPress(tile, index, correlationId);
              }}
            />
          );
        }}
      />
    </View>
  );
}

/** The rails of the Vue recommendation service. Members without a customer id get none. */
export function VueRecommendation({
  isReached,
  shouldShowLoader = false,
  heartsOn,
  onListPress,
  didLoadProducts,
  onProductPress,
  onAddPress,
  ...request
}: Props) {
  const profile = useSelector(UserSelector.getUserProfile);
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const isEmployee = profile?.overview?.isEmployee ?? false;
  const customerId = isSignedIn ? profile?.overview?.customerId : undefined;
  const isKnown = !isSignedIn || Boolean(customerId);
  const answer = useRails({ ...request, customerId }, isKnown, didLoadProducts);
  const productId = request.productId ?? '';
  if (!answer && isKnown && shouldShowLoader) return <ProductRailSkeletonLoader />;
  return answer?.modules.map((module) => (
    <VueRail
      key={module.slot_id}
      module={module}
      page={request.page}
      productId={productId}
      correlationId={answer.correlationId}
      isReached={isReached}
      heartsOn={heartsOn}
      onListPress={onListPress}
      isEmployee={isEmployee}
      onProductPress={onProductPress}
      onAddPress={onAddPress}
    />
  ));
}

const styles = createStyles(({ colors }) => ({
  rail: { paddingTop: 16, backgroundColor: colors.white },
}));
