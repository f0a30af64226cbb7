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
  if (!isHybris && !isTokenDesign && !ConfigHelper.isThresholdIconEnabled()) return null;

  const isThemed = isForLargeItems
    ? ConfigHelper.isGDMSFreeShippingThemeImageEnabled()
    : ConfigHelper.isNonGDMSFreeShippingThemeImageEnabled();
  const themedPicture = () => themePicture(isForLargeItems ? 'largeItemIcon' : 'parcelIcon');
  const isBlue = isHybris && ConfigHelper.isConceptDovrin();
  const truck = isTillo
    ? Images.expressTruckTLRevamp
    : Images[isBlue ? 'expressTruckBlue' : 'expressTruckGreen'];
  const plainPicture = isTokenDesign && !isForLargeItems ? Images.tShirtIcon : truck;
  const picture = isReached ? truck : ((isHybris || isThemed) && themedPicture()) || plainPicture;
  return <Picture source={picture} resizeMode="contain" style={styles.sign} testID="icoClickCollect" />;
}

const styles = createStyles(() => ({ sign: { width: 24, height: 24 } }));
