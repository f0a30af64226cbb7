import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Collector } from '@/features/storeLocator/models/Collector';
import type { DeliveryStep } from '../step/useDeliveryStep';

/** First values of the contact form: the person named for this cart before, else the shopper. */
export function useInitialCollector({ choice }: DeliveryStep): Collector {
  const profile = useSelector(UserSelector.getUserProfile);
  const login = useSelector(UserSelector.getLoginResponse);
  return (
    choice.collector ?? {
      customerName: profile?.name ?? login?.full_name ?? '',
      email: login?.email_address ?? '',
      mobileNumber: profile?.mobileNumber ?? '',
    }
  );
}
