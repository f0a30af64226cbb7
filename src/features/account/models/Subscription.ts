import { Concept } from '@/models/Concept';
import { flag, list, model, one, text } from '@/models/model';

/** Consent to letters from one store brand. */
export class ConceptSubscription extends model('ConceptSubscription', {
  isSelected: flag().withSetter(),
  concept: one(() => Concept)
    .key('qrtConceptData')
    .withSetter(),
}) {
  get conceptCode(): string {
    return this.concept?.code ?? '';
  }
  get conceptImageUrl(): string {
    return this.concept ? `http:${this.concept.imageUrl.replace('http:', '')}` : '';
  }
  get subscriptionPayload() {
    return {
      isSelected: this.isSelected,
      subscriptionColumnName: this.concept?.subscriptionColumnName ?? '',
    };
  }
}

export class Subscription extends model('subscriptionData', {
  language: text().withSetter(),
  conceptSubscriptions: list(() => ConceptSubscription).key('qrtConceptSubscriptionData'),
}) {}
