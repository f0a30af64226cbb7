import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConceptActions } from '@/features/concept/state/ConceptActions';
import { ConceptSelectors } from '@/features/concept/state/ConceptSelectors';
import { useTranslation } from '@/i18n/useTranslation';
import type { Fact } from '../components/FactRows';

interface Settings {
  /** When it comes, in the back end's words. */
  estimate?: string;
  /** Undefined where nobody says. */
  isReturnable?: boolean;
  /** It travels as a message. */
  isVirtual?: boolean;
  /** Who sells it, where that is somebody else. */
  seller?: string;
}

/** The back end names its charges in words only. */
const COLLECTED = /collect|استلام/i;

/** How a product comes and how it goes back. */
export function useDeliveryFacts({ estimate, isReturnable, isVirtual = false, seller }: Settings): Fact[] {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const charges = useSelector(ConceptSelectors.getDeliveryAndReturn)?.shippingChargeDetails;
  const isKnown = charges !== undefined;
  useEffect(() => {
    if (!isKnown) dispatch(ConceptActions.getDeliveryAndReturn());
  }, [isKnown, dispatch]);

  const ways: (Fact | false | undefined | '')[] = isVirtual
    ? [{ icon: 'at-mark', text: t('discovery:sentByEmail') }]
    : [
        estimate && { icon: 'installments', text: estimate },
        ...(charges ?? []).map(
          ({ key, value }): Fact => ({
            icon: COLLECTED.test(key) ? 'click-collect' : 'delivery',
            text: key,
            value,
          }),
        ),
      ];
  const facts = [
    ...ways,
    isReturnable !== undefined && {
      icon: 'return' as const,
      text: t(isReturnable ? 'discovery:returnableFact' : 'discovery:notReturnableFact'),
    },
    seller && { icon: 'icon-info' as const, text: t('discovery:soldBy', { seller }) },
  ];
  return facts.filter((fact): fact is Fact => Boolean(fact));
}
