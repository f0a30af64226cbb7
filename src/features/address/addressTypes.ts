import { I18nService } from '@/i18n/I18nService';

const { t } = I18nService;

/** As the back ends keep them, with what shoppers read. */
export const addressTypes = () => [
  { value: 'Home', label: t('myAccount:addressTypeHome') },
  { value: 'Work', label: t('myAccount:addressTypeWork') },
];

/** Some old records write them in capitals, others have none. */
export const addressTypeName = (type: string): string =>
  addressTypes().find(({ value }) => value.toLowerCase() === type.toLowerCase())?.label ?? '';
