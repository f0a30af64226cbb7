import { expect, test } from 'vitest';
import { any, flag, list, model, number, one, readModel, text, texts, values, writeModel } from './model';

class Price extends model('Price', {
  currencyIso: text(),
  formattedValue: text('0'),
  value: number(),
  wasPrice: number().key('was_price').withSetter(),
}) {
  get formattedValue() {
    return `${this.currencyIso} ${super.formattedValue}`;
  }
  get isDiscounted() {
    return this.wasPrice > this.value;
  }
}
class Tag extends model('Tag', { name: text() }) {}
class Product extends model('Product', {
  code: text(),
  price: one(() => Price),
  offer: one(() => Price).orNothing(),
  tags: list(() => Tag).key('badges'),
  sizes: texts(),
}) {
  get title() {
    return `${this.code} ${this.price.formattedValue}`;
  }
}
class Detail extends Product.with('Detail', { code: text('none'), summary: text(), sellable: flag(true) }) {}

const json = {
  code: 'A1',
  price: { currencyIso: 'KWD', formattedValue: '1.250', value: 1.25, was_price: 2 },
  badges: [{ name: 'New' }, { name: 'Sale' }],
  sizes: ['S', 'M'],
  summary: 'Soft',
  sellable: false,
};

test('a model writes the same JSON that it has read, with any key missing', () => {
  for (const missing of [undefined, ...Object.keys(json)]) {
    const partialJson = Object.fromEntries(Object.entries(json).filter(([key]) => key !== missing));
    const read = readModel(Detail, { ...partialJson, unknown: 1 });
    const written = writeModel(read);
    expect(written).toMatchObject(partialJson);
    expect(written).not.toHaveProperty('unknown');
    expect(readModel(Detail, written)).toEqual(read);
  }
});

test('computed getters work through nesting and inheritance, and are not written out', () => {
  const detail = readModel(Detail, json);
  expect(detail.title).toBe('A1 KWD 1.250');
  expect(detail.price.isDiscounted).toBe(true);
  expect(detail.offer).toBeUndefined();
  expect(writeModel(detail.price)).toEqual(json.price);
});

test('each instance has its own default values, also for a null key', () => {
  const first = readModel(Detail, { price: null });
  const second = new Detail();
  expect(first).toEqual(second);
  expect(first.code).toBe('none');
  first.price.wasPrice = 9;
  first.sizes.push('L');
  expect(second.price.wasPrice).toBe(0);
  expect(second.sizes).toEqual([]);
});

test('a new model takes values by name, and has its defaults elsewhere', () => {
  const detail = new Detail({ summary: 'Soft', sizes: ['S'] });
  expect(writeModel(detail)).toMatchObject({ code: 'none', summary: 'Soft', sizes: ['S'] });
});

test('a model assigned to a field for plain JSON is written as JSON', () => {
  class Holder extends model('Holder', { one: any().withSetter(), many: values<unknown>().withSetter() }) {}
  const holder = new Holder();
  holder.one = new Tag();
  holder.many = [new Tag(), 'text'];
  expect(writeModel(holder)).toStrictEqual({ one: { name: '' }, many: [{ name: '' }, 'text'] });
});

test('null items are left out of a list', () => {
  const { tags } = readModel(Product, { badges: [null, { name: 'New' }] });
  expect(tags.map(({ name }) => name)).toEqual(['New']);
});

test('a response without a required key is refused, even if nested', () => {
  class Amounts extends model('Amounts', { amounts: values<number>().required() }) {}
  class Card extends model('Card', { sold: one(() => Amounts) }) {}
  expect(readModel(Card, { sold: { amounts: [] } }).sold.amounts).toEqual([]);
  expect(readModel(Card, {}).sold.amounts).toEqual([]);
  expect(() => readModel(Card, { sold: {} })).toThrow('Amounts.amounts is missing');
});

test.each([
  ['a number as text', { price: { value: '1,250.5' } }, { price: { value: 1250.5 } }],
  ['a text as number', { code: 41, sizes: [38, 'M'] }, { code: '41', sizes: ['38', 'M'] }],
  ['a flag as text', { sellable: 'false' }, { sellable: false }],
  ['a single member', { badges: { name: 'New' }, sizes: 'S' }, { badges: [{ name: 'New' }], sizes: ['S'] }],
  ['an empty list as text', { badges: '', sizes: '' }, { badges: [], sizes: [] }],
])('a model reads %s', (_, input, meant) => {
  expect(writeModel(readModel(Detail, input))).toMatchObject(meant);
});

test('a value of the wrong type throws an error with its path', () => {
  expect(() => readModel(Product, { price: { value: 'twelve' } })).toThrow(/Product\.price.*Price\.value/);
});
