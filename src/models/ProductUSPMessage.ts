import { isHybris } from '@/root';
import { flag, model, text } from './model';

/** Assembly and warranty. Hybris tells "not known" from "no". */
export class ProductUSPMessage extends model('ProductUSPMessage', {
  assemblyProvided: isHybris ? flag().orNothing() : flag(),
  assemblyRequired: flag().orNothing(),
  warranty: text(),
}) {}
