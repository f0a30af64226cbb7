import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { PickUpRow } from './PickUpRow';

interface Props {
  pickUpDeskLocation?: string;
  textContainer?: StyleProp<ViewStyle>;
  containerForCNCGDMS?: StyleProp<ViewStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

/** Directions to the counter for large items. */
export function PickUpDirectionView({ pickUpDeskLocation = '', containerForCNCGDMS, ...look }: Props) {
  const { t } = useTranslation();
  return (
    <PickUpRow
      {...look}
      icon={Images.direction}
      title={t('checkOut:pickUpDirection')}
      text={pickUpDeskLocation}
      style={containerForCNCGDMS}
    />
  );
}
