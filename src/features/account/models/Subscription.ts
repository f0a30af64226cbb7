/*
 * Reads the newsletter consents of a customer: one record holds a list, in which each entry pairs
 * a store brand with a flag.
 */
import { Concept } from '@/models/Concept';
import { flag, list, model, one } from '@/models/model';

/** Consent to newsletters from one store brand. */
class ConceptSubscription extends model('ConceptSubscription', {
  isSelected: flag(),
  concept: one(() => Concept).key('qrtConceptData'),
}) {}

export class Subscription extends model('subscriptionData', {
  conceptSubscriptions: list(() => ConceptSubscription).key('qrtConceptSubscriptionData'),
}) {}
