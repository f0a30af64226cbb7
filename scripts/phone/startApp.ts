import type vm from 'node:vm';
import type { BuildValues } from '../../src/platform/BuildValues';
import { type Outside, startEngine } from './engine';
import type { Handset } from './Handset';
import { modulesOfHostApp } from './modules/hostApp';
import { modulesOfKit } from './modules/kit';
import { modulesOfLibraries } from './modules/libraries';
import { showModules } from './nativeModules';
import { screenOf } from './screen';
import { startDrawing } from './views';

const APP_NAME = 'varnelgroupreactapps';

interface Start extends Pick<Handset, 'os' | 'network' | 'store' | 'restart'>, Outside {
  bundle: vm.Script;
  build: BuildValues;
  /** What the app reports to its host. */
  told: [event: string, ...facts: unknown[]][];
}

type Callable = Record<string, (...facts: unknown[]) => void>;

/** One run of the scripts, from their first line on, in the middle of all that a native host offers. */
export function startApp({ bundle, build, told, problems, log, ...phone }: Start) {
  const engine = startEngine({ problems, log });
  const { scope, after, cancel } = engine;
  const drawing = startDrawing(after, (fault) => problems.push(fault), phone.os);

  const callable = new Map<string, () => Callable>();
  const ask = (name: string): Callable => callable.get(name)!();
  const emit = (event: string, ...facts: unknown[]) => ask('RCTDeviceEventEmitter').emit(event, ...facts);

  const handset: Handset = { ...phone, emit, after, cancel };
  const modules = showModules({
    ...modulesOfKit(handset),
    ...modulesOfLibraries(handset, scope),
    ...modulesOfHostApp(handset, build, told),
    NativeDOMCxx: { methods: drawing.dom },
  });
  Object.assign(scope, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Callable) => {
      let made: Callable | undefined;
      callable.set(name, () => {
        made ??= make();
        return made;
      });
    },
    RN$handleException: (error: unknown) => {
      problems.push(error);
      return true;
    },
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: modules.proxy,
    nativeFabricUIManager: drawing.manager,
  });

  engine.run(bundle);
  ask('AppRegistry').runApplication(APP_NAME, { rootTag: 1, initialProps: {} }, 1);
  return {
    drawing,
    scope,
    missed: modules.missed,
    screen: screenOf(drawing, engine.now, phone.os),
    end: engine.end,
  };
}
