import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PillChoice } from '@/components/button/PillChoice';
import { Touchable } from '@/components/button/Touchable';
import { PagedList } from '@/components/list/PagedList';
import { useListing } from '@/components/list/useListing';
import { EmptyState } from '@/components/state/EmptyState';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { Text } from '@/components/text/Text';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { Thumbnails } from '@/features/orders/components/Thumbnails';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { Receipt } from './Receipt';
import { ReceiptService } from './ReceiptService';
import { ReceiptStatus } from './ReceiptStatus';
import { receiptView } from './receiptView';

const idOf = ({ orderNumber }: Receipt): string => orderNumber;

function ReceiptCard({ receipt, onPress }: { receipt: Receipt; onPress: () => void }) {
  const { location, storeName, orderDateTime, items } = receipt;
  return (
    <Touchable onPress={onPress} style={styles.card} testID={`receipt_${receipt.orderNumber}`}>
      <View style={styles.store}>
        <Text textType="bold" numberOfLines={1} style={styles.fill} testID="locationName">
          {storeName || location}
        </Text>
        <ReceiptStatus receipt={receipt} />
      </View>
      <View style={styles.line}>
        <Text type="small" isQuiet>
          {orderDateTime}
        </Text>
        <Text textType="bold">{receiptView(receipt).total?.value}</Text>
      </View>
      {items.length > 0 && <Thumbnails pictures={items.map(({ imageUrl }) => imageUrl)} />}
    </Touchable>
  );
}

/** Purchases in the group's stores, the newest first. */
export function InStorePurchaseList() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isUnlinked = useMembership().loyalty?.isLinkedToUser === false;
  // The stores know a shopper by the membership. The list works without the brands.
  const brands = useOptionalData(ReceiptService.getBrands, `${isUnlinked}`) ?? [];
  const [brand, setBrand] = useState('');
  const list = useListing({ idOf, load: (page) => ReceiptService.getPage(page, brand) });
  const [{ error }, loader] = list;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another brand is another list, and so is that of a new member.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, brand, isUnlinked]);

  const open = ({ orderNumber }: Receipt) => navigation.push('purchaseDetailsScreen', { orderNumber });
  const choices = [{ name: t('myAccount:allBrands'), value: '' }, ...brands];
  return (
    <View style={styles.fill}>
      {brands.length > 1 && (
        <View style={styles.brands}>
          <PillChoice
            choices={choices.map(({ name, value }) => ({ value, title: name }))}
            value={brand}
            onChange={setBrand}
            testID="storeBrands"
            pillTestID="brand_"
          />
        </View>
      )}
      <PagedList
        list={list}
        idOf={idOf}
        renderItem={(receipt) => <ReceiptCard receipt={receipt} onPress={() => open(receipt)} />}
        failure={
          error && <ErrorRetryView text={t('myAccount:inStoreErrorTitleText')} onPress={loader.retry} />
        }
        empty={
          brand ? (
            <EmptyState
              picture={Images.emptyStatesConceptImage}
              title={t('myAccount:inStoreConceptTitleText')}
              text={[
                t('myAccount:inStoreConceptSubText'),
                t('myAccount:inStoreConceptText', {
                  storeName: choices.find(({ value }) => value === brand)?.name,
                }),
              ].join('\n')}
            />
          ) : (
            <EmptyState
              picture={Images.storeInfoImage}
              title={t('myAccount:emptyStateTitleText')}
              text={`${t('myAccount:emptyStateLine1Text')}\n${[
                t('myAccount:shareYour'),
                t('myAccount:emptyStateLine2Text'),
                t('myAccount:emptyStateLine3Text'),
              ].join(' ')}`}
              action={
                isUnlinked
                  ? {
                      title: t('myAccount:linkOvanti'),
                      onPress: () => navigateToLoyaltyScreen(navigation),
                      testID: 'btnInStoreAction',
                    }
                  : undefined
              }
              testID="inStoreEmpty"
            />
          )
        }
        testID="InStorePurchaseList"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  fill: { flex: 1 },
  brands: { paddingVertical: 10, marginBottom: 8, backgroundColor: colors.white },
  card: { gap: 10, marginBottom: 8, padding: layout.screenPadding, backgroundColor: colors.white },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
}));
