import type { onBoarding as english } from '../en/onBoarding';
import type { Translated } from '../TextKey';

export const onBoarding: Translated<typeof english> = {};
