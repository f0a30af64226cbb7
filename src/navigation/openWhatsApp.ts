import { ConfigHelper } from '@/config/ConfigHelper';
import { isWhatsAppURL } from './links/linkTests';
import { openExternalUrl } from './otherApps';

/** Opens a chat with the shop's customer care, where the shop has a number for it. */
export function openWhatsApp(): void {
  const link = ConfigHelper.getWhatsAppLink();
  if (isWhatsAppURL(link)) openExternalUrl(link);
}
