import { Concept } from '@/models/Concept';
import { list, model, one, text } from '@/models/model';
import { Entries } from './Entries';

/** The lines of one concept. */
export class EntriesSectionList extends model('EntriesSectionList', {
  data: list(() => Entries).withSetter(),
  concept: one(() => Concept)
    .orNothing()
    .withSetter(),
  /** The concept's code. */
  title: text().withSetter(),
}) {}
