import { createSandbox, type Sandbox } from '../../sandbox/program';
import { onEachTest } from './setup';

/** The sandbox of the running test: every HTTP call of the app ends here, without a port. */
export let sandbox: Sandbox = createSandbox();

onEachTest(() => {
  sandbox = createSandbox();
});
