import { pages } from '../pages';
import { services } from '../services';
import { type Failure, failures, World } from '../world';
import type { Row } from './List';
import { lists } from './lists';

export interface Change {
  delay?: number;
  failure?: Failure;
  switches?: Record<string, string>;
}

const steered = [...services, ...pages];

/** Number of requests that the panel shows. */
const SHOWN = 200;

const listCalled = (key: string) => {
  const list = lists.find((one) => one.key === key);
  if (!list) throw new Error(`There is no list "${key}"`);
  return list;
};

/** A world with the panel's actions: journeys call them by HTTP, unit tests on `sandbox.shared`. */
export class SteeredWorld extends World {
  /** Changes a service's behaviour. Unknown settings are refused, so that no test passes by a misspelling. */
  steer(name: string, change: Change): void {
    const steeredService = steered.find((service) => service.name === name);
    if (!steeredService) throw new Error(`There is no service "${name}"`);
    const { delay = 0, failure = 'none', switches = {} } = change;
    if (!(delay >= 0)) throw new Error(`${delay} is no delay`);
    if (!failures.includes(failure)) throw new Error(`There is no failure "${failure}"`);
    for (const [key, value] of Object.entries(switches)) {
      if (!steeredService.switches.find((item) => item.key === key)?.options.includes(value)) {
        throw new Error(`${name} has no setting ${key}=${value}`);
      }
    }
    const settings = this.settingsOf(name);
    Object.assign(settings, change, { switches: { ...settings.switches, ...switches } });
  }

  /** Presses a button beside a row; throws a `Refusal` when the shop refuses. */
  press(key: string, id: string, button: string): void {
    const { rows, buttons = {} } = listCalled(key);
    if (!Object.hasOwn(buttons, button)) throw new Error(`"${key}" has no button "${button}"`);
    if (!rows(this).some((row) => row.id === id)) throw new Error(`"${key}" has no row "${id}"`);
    buttons[button](this, id);
  }

  /** Submits a list's form. Missing fields keep their values. */
  add(key: string, values: Record<string, string | number>): void {
    const { form } = listCalled(key);
    if (!form) throw new Error(`Nothing can be added to "${key}"`);
    const wrong = Object.keys(values).find((field) => !Object.hasOwn(form.fields, field));
    if (wrong) throw new Error(`"${key}" has no field "${wrong}"`);
    const formValues = Object.entries(values).map(([field, value]) => [field, String(value)]);
    form.add(this, { ...form.fields, ...Object.fromEntries(formValues) });
  }

  rows(key: string): Row[] {
    return listCalled(key).rows(this);
  }

  describe() {
    return {
      services: steered.map(({ name, title, switches }) => {
        const { delay, failure, switches: switchValues } = this.settingsOf(name);
        return {
          name,
          title,
          delay,
          failure,
          switches: switches.map((item) => ({ ...item, value: switchValues[item.key] ?? item.options[0] })),
        };
      }),
      lists: lists.map(({ key, title, rows, buttons = {}, form }) => ({
        key,
        title,
        buttons: Object.keys(buttons),
        fields: form?.fields ?? {},
        rows: rows(this).slice(0, SHOWN),
      })),
    };
  }
}
