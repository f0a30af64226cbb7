import { services } from '../services';
import { WEB_SERVICE } from '../services/commerce';
import { type Contract, PARTS } from './Contract';
import { askFirst, confirmFirst } from './confirmFirst';
import { contracts, homeOf } from './contracts';
import { type Field, readFields } from './fields';

const records = new Set(contracts.flatMap((one) => Object.keys(one.records ?? {})));

/** A path as people write it: "/carts/{cart}" for "/carts/:cart{\\d+}". */
const plain = (path: string) => path.replace(/:(\w+)(?:\{[^}]*\})?/g, '{$1}');

/** "/content/key/{site}-banners" is one of "/content/key/{item}". */
const isAmong = (call: string, calls: string[]) =>
  calls.some((other) => {
    const [parts, otherParts] = [call, other].map((path) => path.split('/'));
    const isSame = (part: string, at: number) =>
      part === otherParts[at] || (part.includes('{') && otherParts[at].includes('{'));
    return parts.length === otherParts.length && parts.every(isSame);
  });

/** The sandbox answers some calls in either version. */
const anyVersion = (path: string) => path.replace(/\/(?:v[23]|\{version\})\//, '/v/');

const isAgreed = (name: string) => !name.endsWith('?');
const withoutMark = (name: string) => name.replace(/\?$/, '');

/** Most paths say "v2"; a call that begins with "/v3" has that in its place. */
const callsOf = ({ base, calls }: Contract) =>
  Object.keys(calls).map((call) => {
    const [method, path] = withoutMark(call).split(' ');
    const whole = path.startsWith('/v3/') ? base.replace('/v2/', '/v3/') + path.slice(3) : base + path;
    return anyVersion(`${method} ${whole}`);
  });

/** Calls that a table names but no service answers, and the other way round. */
function wrongCalls(): string[] {
  return [...new Set(contracts.map(({ service }) => service))].flatMap((name) => {
    const service = services.find((one) => one.name === name);
    if (!service) return [];
    const answeredCalls = service.app.routes
      // The Broadleaf host forwards calls for Hybris.
      .filter(
        ({ method, path }) => method !== 'ALL' && !(name === 'broadleaf' && path.startsWith(WEB_SERVICE)),
      )
      .map(({ method, path }) => anyVersion(`${method} ${plain(path)}`));
    const describedCalls = contracts.filter(({ service }) => service === name).flatMap(callsOf);
    return [
      ...[...new Set(answeredCalls)]
        .filter((call) => !isAmong(call, describedCalls))
        .map((call) => `${name}: no table has ${call}`),
      ...describedCalls
        .filter((call) => !isAmong(call, answeredCalls))
        .map((call) => `${name}: nothing answers ${call}`),
    ];
  });
}

const namesIn = (fields: Field[]): string[] => fields.flatMap((one) => [one.name, ...namesIn(one.fields)]);

/** Fields in a table that the app doesn't know. */
function wrongFields(appWords: ReadonlySet<string>): string[] {
  return contracts.flatMap(({ title, calls, records: ownRecords = {} }) =>
    [...Object.values(calls).flatMap((call) => PARTS.map((part) => call[part])), ...Object.values(ownRecords)]
      .flatMap((fields) => namesIn(readFields(fields ?? '', records)))
      .flatMap((name) => name.match(/[\w$-]+/g) ?? [])
      .filter((name) => !appWords.has(name))
      .map((name) => `${title}: the app knows no field ${name}`),
  );
}

/** The fields as the page shows them. A record of another chapter is a link to it. */
const writeFields = (fields: Field[], chapter: Contract): string =>
  fields
    .map(({ name, isOurs, isList, isOther, records: others, fields: innerFields }, at) => {
      const parts = [
        (isOurs ? `**${name}**` : name) + (isList ? '[]' : ''),
        ...others.map((record) => {
          const home = homeOf(record, chapter);
          return home === chapter ? `_${record}_` : linkTo(home, `_${record}_`);
        }),
        innerFields.length ? `(${writeFields(innerFields, chapter)})` : '',
      ];
      return (at === 0 ? '' : isOther ? ' or ' : ', ') + parts.filter(Boolean).join(' ');
    })
    .join('');

const writeList = (title: string, lines: string[]): string[] =>
  lines.length > 0 ? [`**${title}**`, ...lines.map((line) => `- ${line}`), ''] : [];

const LABELS = { headers: 'headers', query: 'query', form: 'form', json: 'JSON', reads: 'answer' };

function writeChapter(contract: Contract): string {
  const {
    title,
    base,
    address,
    introduction,
    notes = [],
    questions = [],
    calls,
    records: ownRecords = {},
  } = contract;
  const write = (text: string) => writeFields(readFields(text, records), contract);
  const lines = Object.entries(calls).flatMap(([call, { about, ...parts }]) => {
    const name = `\`${withoutMark(call)}\``;
    return [
      `- ${about}: ${isAgreed(call) ? name : `**${name}**`}`,
      ...PARTS.map((part) => {
        const text = parts[part];
        return text && `  - ${LABELS[part]}${text.startsWith('[]') ? ', a list' : ''}: ${write(text)}`;
      }),
    ];
  });
  return [
    ...(introduction ? [`## ${introduction.title}`, '', introduction.text, ''] : []),
    `## ${title}`,
    '',
    `Address: ${address}.${base ? ` Paths begin with \`${base}\`.` : ''}`,
    '',
    ...writeList('Good to know', notes),
    ...writeList('To ask', questions),
    '**Calls**',
    ...lines.filter(Boolean),
    ...Object.entries(ownRecords).flatMap(([name, fields]) => ['', `**${name}:** ${write(fields)}`]),
  ].join('\n');
}

/** Code hosts make a heading's address of its letters, digits and blanks. */
const linkTo = ({ title }: Pick<Contract, 'title'>, text = title) =>
  `[${text}](#${title
    .toLowerCase()
    .replace(/[^\w -]/g, '')
    .replaceAll(' ', '-')})`;

/** Where a call or record stands that has to be confirmed first, as a row of a table. */
const firstRows = () =>
  contracts.flatMap((contract) =>
    (confirmFirst[contract.title] ?? []).map(
      ({ where, names, otherwise }) => `| ${linkTo(contract)} | \`${where}\` | ${names} | ${otherwise} |`,
    ),
  );

/** The chapters of docs/services.md, and what is wrong with the tables behind them. */
export const writePage = (appWords: ReadonlySet<string>) => ({
  first: [
    ...askFirst.map((question, at) => `${at + 1}. ${question}`),
    '',
    '| Service | Call or record | Names | If they differ |',
    '|---|---|---|---|',
    ...firstRows(),
  ].join('\n'),
  chapters: [
    contracts
      .flatMap((one) => [...(one.introduction ? [one.introduction] : []), one])
      .map((one) => linkTo(one))
      .join(' · '),
    ...contracts.map(writeChapter),
  ].join('\n\n'),
  complaints: [...wrongCalls(), ...wrongFields(appWords)],
});
