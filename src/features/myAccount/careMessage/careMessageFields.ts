import { z } from 'zod';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import type { Feedback } from '@/features/account/models/Feedback';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { type CareMessage, EXPERIENCES } from '../services/CareMessage';

type ChosenSubject = Pick<CareMessage, 'experience' | 'queries'>;

/** Additional fields for the chosen subject. */
export function visibleParts({ experience, queries }: ChosenSubject, topics: Feedback['feedbackType'] = []) {
  const { isRegionGCC } = LocaleService.current();
  const isInStore = experience === EXPERIENCES.inStore;
  const hasTopic = topics.length > 0 && (isRegionGCC || isInStore);
  return {
    hasPlace: isInStore && !isRegionGCC,
    hasTopic,
    hasStore: hasTopic && topics.some(({ code, isStoreSpecific }) => isStoreSpecific && code === queries),
  };
}

/** Drops text from fields that have disappeared. */
export function dropHiddenFields(message: CareMessage, topics: Feedback['feedbackType'] = []): CareMessage {
  const { hasPlace, hasTopic, hasStore } = visibleParts(message, topics);
  return {
    ...message,
    ...(!hasPlace && { city: '', varnelRewardNumber: '' }),
    ...(!hasTopic && { queries: '' }),
    ...(!hasStore && { storeName: '' }),
  };
}

/** Only Hybris asks for place and store, and not in the Gulf. */
export function careMessageSchema(message: CareMessage, topics: Feedback['feedbackType'] = []) {
  const { hasPlace, hasTopic, hasStore } = visibleParts(message, topics);
  const needsPlace = isHybris && hasPlace;
  return z.object({
    fullName: fieldRules.fullName(),
    email: fieldRules.email('common:invalidEmail'),
    mobileNumber: fieldRules.mobileNumber(),
    feedback: fieldRules.filled('myAccount:enterYourCommentsHere'),
    queries: hasTopic ? fieldRules.filled('myAccount:pleaseSelectTopic') : z.string(),
    city: needsPlace ? fieldRules.filled('myAccount:pleaseEnterValidCity') : z.string(),
    storeName: needsPlace && hasStore ? fieldRules.filled('myAccount:pleaseSelectStore') : z.string(),
    varnelRewardNumber: needsPlace
      ? z.string().regex(/^(?:\d{10})?$/, I18nService.t('myAccount:pleaseEnterValidQVDNumber'))
      : z.string(),
  });
}
