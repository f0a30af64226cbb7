import { Concept } from '@/models/Concept';
import { list, model, one, text } from '@/models/model';
import { CartLine } from './CartLine';

export class EntriesSectionList extends model('EntriesSectionList', {
  data: list(() => CartLine).withSetter(),
  concept: one(() => Concept)
    .orNothing()
    .withSetter(),
  /** The concept's code. */
  title: text().withSetter(),
}) {}
