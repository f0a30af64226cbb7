import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { PickUpRow } from './PickUpRow';

interface Props {
  CNCSelectedSlot?: string;
  textContainer?: StyleProp<ViewStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

/** The time for collecting large items. */
export function PickUpDateTimeView({ CNCSelectedSlot = '', ...look }: Props) {
  const { t } = useTranslation();
  return (
    <PickUpRow
      {...look}
      icon={Images.distance}
      title={t('checkOut:pickupDateAndTime')}
      text={CNCSelectedSlot}
    />
  );
}
