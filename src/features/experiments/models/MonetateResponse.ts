import { MonetateJson } from '@/models/MonetateJson';
import { flag, list, model, number, one, text } from '@/models/model';
import { MonetateProduct } from './MonetateProduct';

class ImpressionReport extends model('ImpressionReport', {
  experience_label: text(),
  variant_label: text(),
}) {}

class WantedProduct extends model('WantedProduct', { productId: text(), count: number() }) {}

class SocialProof extends model('SocialProof', {
  proofType: text(),
  lookbackMinutes: number(-1),
  products: list(() => WantedProduct),
}) {
  /** A single product may be described in the record itself. */
  static readonly unify = (record: Record<string, unknown>) =>
    'count' in record ? { ...record, products: record } : record;
}

/** One decision of the engine: a rail, an experience's settings, or social proof. */
export class MonetateAction extends model('MonetateAction', {
  actionType: text(),
  /** Names the rail. */
  component: text(),
  /** True in the control group, which sees no change. */
  isControl: flag().orNothing(),
  items: list(() => MonetateProduct),
  json: one(() => MonetateJson).orNothing(),
  impressionReporting: list(() => ImpressionReport),
  impressionId: text(),
  actionId: number(-1),
  experienceId: number(-1),
  socialProofData: one(() => SocialProof).orNothing(),
}) {
  /** Social proof for a single product may be in the decision itself. */
  static readonly unify = (record: Record<string, unknown>) =>
    'count' in record ? { ...record, socialProofData: record } : record;
}

/** The engine's answer. One without actions decided nothing, which isn't an error. */
export class MonetateResponse extends model('MonetateResponse', {
  actions: list(() => MonetateAction),
  requestId: text(),
}) {}
