import { model, values } from '@/models/model';

export class ConceptList extends model('ConceptList', { concepts: values() }) {}
