import { View } from 'react-native';
import { PictureNote, type PictureNoteProps } from '@/components/text/PictureNote';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isDeliverableTo } from '@/features/cart/broadleaf/itemDelivery';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { flagOf } from '@/utils/flagOf';
import { comesByFleet, deliveryItemOf, type PageFacts } from '../pageFacts';

const isCodRestricted = ({ product }: PageFacts): boolean =>
  ConfigHelper.isDynamicCODEligibilityEnabled() &&
  Boolean(flagOf(product.codCategoryRestricted) || flagOf(product.attributes?.codCategoryRestrictedItem));

const ClickCollectUnavailableNotice = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.notice}>
      <Picture source={Images.clickCollect} resizeMode="contain" style={styles.picture} testID="cncImage" />
      <Text textType="bold" style={styles.refusal} testID="cncAvailabletxt">
        {t('checkOut:unavailableForClickandCollect')}
      </Text>
    </View>
  );
};

/** Further advantages: assembly, delivery by the fleet, warranty, pickup. Before them, that it can't be paid in cash. */
export function SellingPoints(facts: PageFacts) {
  const { t } = useTranslation();
  const { product, isTokenDesign, isRevampedDesign, page } = facts;
  const isCollectable = isTokenDesign && page.stockLeft !== 0 && isDeliverableTo.store(deliveryItemOf(facts));
  const { assemblyProvided, warranty = '' } = product.ProductUSPMessage ?? {};
  const isTilloDesign = isRevampedDesign && !isTokenDesign;
  const points: (PictureNoteProps | false)[] = [
    isCodRestricted(facts) && {
      picture: Images.blockHelperImage,
      size: 32,
      title: t('common:codTitle'),
      message: t('common:codSubTitlePdp'),
      style: styles.restriction,
      testID: 'codNotice',
    },
    flagOf(assemblyProvided) === true && {
      picture: Images.freeAssembly,
      title: t('discovery:getFreeAssembly'),
      message: t('discovery:freeAssembleMessage'),
    },
    comesByFleet(product) && {
      picture: isTilloDesign ? Images.van : Images.deliveryUSP,
      message: t('discovery:uspGDMSDeliveryText'),
    },
    warranty !== '' && {
      picture: isTilloDesign ? Images.warrantyBS : Images.warranty,
      title: t('discovery:warrantyProtection'),
      message: warranty,
    },
    isCollectable && {
      picture: Images.clickCollect,
      title: t('checkOut:clickAndCollect'),
      message: t('discovery:clickCollectInfo'),
      onMorePress: page.pageOpener(ConfigHelper.getClickCollectLink(), t('checkOut:clickAndCollect')),
    },
  ];
  const isOnlyOnline = isTokenDesign && flagOf(product.attributes?.eligibleForPickup) === false;
  const visiblePoints = points.filter((point) => point !== false);
  if (visiblePoints.length === 0 && !isOnlyOnline) return null;
  return (
    <View style={styles.points} testID="sellingPoints">
      {visiblePoints.map((point) => (
        <PictureNote key={point.message} {...point} />
      ))}
      {isOnlyOnline && <ClickCollectUnavailableNotice />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  points: { gap: 16 },
  restriction: { alignItems: 'flex-start' },
  picture: { width: 24, height: 24 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.snow,
  },
  refusal: { flex: 1, color: colors.gray },
}));
