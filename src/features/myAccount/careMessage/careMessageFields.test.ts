import { beforeEach, expect, test, vi } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { type CareMessage, EXPERIENCES } from '../services/CareMessage';
import { sendCareMessage } from '../services/sendCareMessage';
import { careMessageSchema, dropHiddenFields } from './careMessageFields';

const { online, inStore } = EXPERIENCES;
const message = (changes: Partial<CareMessage>): CareMessage => ({
  experience: inStore,
  fullName: 'Mona Said',
  email: 'mona@shopper.example',
  mobileNumber: '9812345678',
  feedback: 'Thank you',
  city: 'Mumbai',
  queries: 'STORE',
  storeName: '1101',
  varnelRewardNumber: '',
  ...changes,
});

beforeEach(async () => {
  vi.restoreAllMocks();
  runAs();
  await I18nService.init();
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  startStore();
});

test.each<[CountryCode, Partial<CareMessage>, hybris: string | undefined, broadleaf: string | undefined]>([
  ['in', {}, undefined, undefined],
  ['in', { city: '' }, 'city', undefined],
  ['in', { storeName: '' }, 'storeName', undefined],
  ['in', { storeName: '', queries: 'ORDER' }, undefined, undefined],
  ['in', { varnelRewardNumber: '123456789' }, 'varnelRewardNumber', undefined],
  ['in', { queries: '' }, 'queries', 'queries'],
  ['in', { experience: online, city: '', queries: '', storeName: '' }, undefined, undefined],
  ['ae', { mobileNumber: '501112233', city: '', storeName: '' }, undefined, undefined],
  ['ae', { mobileNumber: '501112233', experience: online, queries: '' }, 'queries', 'queries'],
])(
  'in %s, a message with %o has an error in the field %s (Hybris) or %s (Broadleaf)',
  async (country, changes, ...fields) => {
    const { feedbackType } = await CustomerCareRepository.getFeedbackTopics();
    await LocaleService.setLocale({ country });
    const values = message(changes);
    const { error } = careMessageSchema(values, feedbackType).safeParse(values);
    expect(error?.issues[0]?.path[0]).toBe(fields[isHybris ? 0 : 1]);
  },
);

test('a message needs no topic if the shop has none', () => {
  const values = message({ mobileNumber: isHybris ? '501112233' : '51112233', queries: '' });
  expect(careMessageSchema(values, []).safeParse(values).error).toBeUndefined();
});

test('a message with an empty response counts as sent', async () => {
  const answer = sandbox.fetch;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) => {
    await answer(request);
    return new Response('');
  });
  await expect(sendCareMessage(message({}))).resolves.toBeUndefined();
});

test.runIf(!isHybris)('Voltari’s customer care accepts a message in its own format', async () => {
  runAs({ concept: 'voltari' });
  await expect(sendCareMessage(message({}))).resolves.toBeUndefined();
});

test('a message has the chosen store only if its topic is about stores', async () => {
  const { feedbackType } = await CustomerCareRepository.getFeedbackTopics();
  const requestBodies: Promise<string>[] = [];
  const answer = sandbox.fetch;
  vi.spyOn(sandbox, 'fetch').mockImplementation((request) => {
    requestBodies.push(request.clone().text());
    return answer(request);
  });
  for (const queries of ['STORE', 'ORDER'])
    await sendCareMessage(dropHiddenFields(message({ queries }), feedbackType));
  const [about, notAbout] = (await Promise.all(requestBodies)).filter((body) => body.includes('Thank you'));
  expect(about).toContain('1101');
  expect(notAbout).not.toContain('1101');
});
