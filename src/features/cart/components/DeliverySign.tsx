import { useTilloDesign, useTokenDesign } from '@/components/base/useTokenDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { themePicture } from '@/theme/images/themeImages';

interface Props {
  /** True once delivery is free. */
  isReached: boolean;
  isForLargeItems: boolean;
}

/** Shows the concept's own drawing, and a truck once delivery is free. */
export function DeliverySign({ isReached, isForLargeItems }: Props) {
  const isTillo = useTilloDesign();
  const isTokenDesign = useTokenDesign();
  if (!isTokenDesign && !ConfigHelper.isThresholdIconEnabled()) return null;

  const isBlue = isHybris && ConfigHelper.isConceptDovrin();
  const truck = isTillo ? 'expressTruckTLRevamp' : isBlue ? 'expressTruckBlue' : 'expressTruckGreen';
  const largeItem = ConfigHelper.isGDMSFreeShippingThemeImageEnabled() && themePicture('largeItemIcon');
  const parcel = ConfigHelper.isNonGDMSFreeShippingThemeImageEnabled() && themePicture('parcelIcon');
  const drawing = isForLargeItems ? largeItem : parcel || (isTokenDesign && Images.tShirtIcon);
  const picture = (!isReached && drawing) || Images[truck];
  return <Picture source={picture} resizeMode="contain" style={styles.sign} testID="icoClickCollect" />;
}

const styles = createStyles(() => ({ sign: { width: 24, height: 24 } }));
