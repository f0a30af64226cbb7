import { I18nService } from '@/i18n/I18nService';

const { t } = I18nService;

/** Types as the back ends keep them, with the text for shoppers. */
export const addressTypes = () => [
  { value: 'Home', label: t('myAccount:addressTypeHome') },
  { value: 'Work', label: t('myAccount:addressTypeWork') },
];

export const addressTypeName = (type: string): string =>
  addressTypes().find(({ value }) => value === type)?.label ?? '';
