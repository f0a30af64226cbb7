import { ConfigHelper } from '@/config/ConfigHelper';
import { NavigationUtils } from './NavigationUtils';
import { navigateToExternalApp } from './otherApps';

/** Writes to the shop's customer care, where the shop has such a number. */
export function openWhatsApp(): void {
  const link = ConfigHelper.getWhatsAppLink();
  if (NavigationUtils.isWhatsAppURL(link)) navigateToExternalApp(link, link);
}
