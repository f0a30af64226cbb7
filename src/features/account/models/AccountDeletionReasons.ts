import { list, model, text } from '@/models/model';

class Reasons extends model('Reasons', {
  getReason: text().key('reason'),
  getReasonCode: text().key('reasonCode'),
}) {}

export class AccountDeletionReasons extends model('AccountDeletionReasons', {
  getDeletionReasons: list(() => Reasons).key('accountDeletionReasons'),
}) {}
