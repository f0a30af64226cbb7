import { ConfigHelper } from '@/config/ConfigHelper';
import { isWhatsAppURL } from './links/linkTests';
import { navigateToExternalApp } from './otherApps';

/** Writes to the shop's customer care, where the shop has such a number. */
export function openWhatsApp(): void {
  const link = ConfigHelper.getWhatsAppLink();
  if (isWhatsAppURL(link)) navigateToExternalApp(link, link);
}
