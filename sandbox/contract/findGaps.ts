import { findCall, findName, type Names } from './answerNames';
import { contracts } from './contracts';

/** Where an answer has fields that no table lists: "entries[].product.id". */
function findUnlisted(value: unknown, names: Names, place = ''): string[] {
  if (Array.isArray(value)) return value.flatMap((item) => findUnlisted(item, names, `${place}[]`));
  if (typeof value !== 'object' || value === null || names.size === 0) return [];
  return Object.entries(value).flatMap(([key, field]) => {
    const facts = findName(names, key);
    const fieldPlace = place ? `${place}.${key}` : key;
    return facts ? findUnlisted(field, facts.within(), fieldPlace) : [fieldPlace];
  });
}

/** What tells in any answer whether a change was refused, and why. */
const OUTCOME = ['success', 'subscriptionResult', 'status', 'message', 'error', 'errors', 'errorCode'];

/**
 * What the tables in sandbox/contract/ lack: a call, or fields that the sandbox sends. The real services are built after
 * these tables, so there it would be missing.
 */
export async function findGaps(answer: Response, service: string, method: string, path: string) {
  const call = findCall(service, method, path);
  const contentType = answer.headers.get('content-type') ?? '';
  if (!call) {
    // Pages are opened, not called; the back ends name the addresses of card gateways; tests publish settings.
    const isCall = !contentType.includes('html') && service !== 'bank' && path !== '/config';
    const isMissing = isCall && contracts.some((one) => one.service === service);
    return isMissing ? [`No table in sandbox/contract/ has ${method} ${path} (${service})`] : [];
  }
  if (!call.names().size || !answer.ok || !contentType.includes('json')) return [];
  const body = await answer.clone().json();
  const isOfEveryAnswer = (field: string) =>
    OUTCOME.includes(field) || (call.isList && Array.isArray(body[field]));
  return [...new Set(findUnlisted(body, call.names()))]
    .filter((field) => !isOfEveryAnswer(field))
    .map((field) => `The table "${call.title}" in sandbox/contract/ lacks ${field} in ${call.name}`);
}
