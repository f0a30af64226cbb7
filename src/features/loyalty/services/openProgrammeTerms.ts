import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { Mover } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';

export function openProgrammeTerms({ navigate }: Pick<Mover, 'navigate'>): void {
  navigate(RouteNames.authStack, {
    screen: RouteNames.myAccountWebViewAuth,
    params: {
      navigationUrl: ConfigHelper.getOvantiProgramTnCLink(),
      data: { title: I18nService.t('common:termsAndConditions') },
    },
  });
}
