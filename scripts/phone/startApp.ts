import type vm from 'node:vm';
import type { BuildValues } from '../../src/platform/BuildValues';
import { isMirrored } from './direction';
import { type Outside, startEngine } from './engine';
import { dimensionsOf, type Handset } from './Handset';
import { startAnimations } from './modules/animations';
import { modulesOfHostApp } from './modules/hostApp';
import { modulesOfKit } from './modules/kit';
import { modulesOfLibraries } from './modules/libraries';
import { showModules } from './nativeModules';
import { screenOf } from './screen';
import { startDrawing } from './views';

const APP_NAME = 'varnelgroupreactapps';

/** Views whose library leaves the description of their properties to the phone. */
const LEGACY_VIEWS = {
  RCTVideo: {
    NativeProps: { src: 'Map', paused: 'boolean', muted: 'boolean', repeat: 'boolean', resizeMode: 'String' },
    directEventTypes: { topVideoLoad: { registrationName: 'onVideoLoad' } },
    bubblingEventTypes: {},
  },
};

interface Start extends Pick<Handset, 'os' | 'network' | 'store' | 'opening' | 'restart'>, Outside {
  bundle: vm.Script;
  build: BuildValues;
  /** Events that the app has reported to its host. */
  reports: [event: string, ...facts: unknown[]][];
}

type Callable = Record<string, (...facts: unknown[]) => void>;

interface Emitter {
  addListener(event: string, ...listener: unknown[]): { remove(): void };
}

/** Number of listeners for each event. */
function countListeners(emitter: Emitter): Map<string, number> {
  const counts = new Map<string, number>();
  const change = (event: string, by: number) => counts.set(event, (counts.get(event) ?? 0) + by);
  const add = emitter.addListener.bind(emitter);
  emitter.addListener = (event, ...listener) => {
    const subscription = add(event, ...listener);
    change(event, 1);
    let isRemoved = false;
    return {
      remove() {
        if (!isRemoved) change(event, -1);
        isRemoved = true;
        subscription.remove();
      },
    };
  };
  return counts;
}

/** Starts the scripts with everything that a native host provides. */
export function startApp({ bundle, build, reports, problems, log, ...phone }: Start) {
  const engine = startEngine({ problems, log });
  const { scope, after, cancel } = engine;
  const animations = startAnimations(engine);
  const isRTL = isMirrored(phone);

  const callable = new Map<string, () => Callable>();
  const ask = (name: string): Callable => callable.get(name)!();
  const emit = (event: string, ...facts: unknown[]) => ask('RCTDeviceEventEmitter').emit(event, ...facts);
  const onFault = (fault: string) => problems.push(fault);
  const drawing = startDrawing(after, onFault, phone.os, isRTL, animations, emit);

  const handset: Handset = { ...phone, emit, after, cancel };
  const modules = showModules({
    ...modulesOfKit(handset, animations.module),
    ...modulesOfLibraries(handset, scope),
    ...modulesOfHostApp(handset, build, reports),
    NativeDOMCxx: { methods: drawing.dom },
  });
  Object.assign(scope, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Callable) => {
      let module: Callable | undefined;
      callable.set(name, () => {
        module ??= make();
        return module;
      });
    },
    RN$handleException: (error: unknown) => {
      problems.push(error);
      return true;
    },
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => LEGACY_VIEWS,
    nativeModuleProxy: modules.proxy,
    nativeFabricUIManager: drawing.manager,
  });

  engine.run(bundle);
  const listeners = countListeners(ask('RCTDeviceEventEmitter') as unknown as Emitter);
  const show = () => ask('AppRegistry').runApplication(APP_NAME, { rootTag: 1, initialProps: {} }, 1);
  show();
  return {
    scope,
    emit,
    isRTL,
    listeners,
    missed: modules.missed,
    screen: screenOf(drawing, engine.now, phone.os),
    show,
    /** Removes all screens. The scripts keep running. */
    hide: () => (scope.RN$stopSurface as (tag: number) => void)(1),
    /** Folds or unfolds the phone. */
    resize(size: { width: number; height: number }): void {
      drawing.resize(size);
      emit('didUpdateDimensions', dimensionsOf(phone.os));
    },
    endPages: drawing.endPages,
    end: engine.end,
  };
}
