import { model, texts } from '@/models/model';

export class ConceptList extends model('ConceptList', { concepts: texts() }) {}
