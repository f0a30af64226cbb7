import type { discovery as english } from '../en/discovery';
import type { Translated } from '../TextKey';

export const discovery: Translated<typeof english> = {
  close: 'إغلاق',
  failedToAddCart: 'تعذّرت إضافة هذا المنتج إلى سلتك.',
  searchPlaceHolder: 'ابحث عن المنتجات والعلامات التجارية',
};
