import { createSandbox, type Sandbox } from '../../sandbox/program';
import { outside } from './setup';

/** The sandbox of the running test: every HTTP call of the app ends here, without a port. */
export let sandbox: Sandbox = createSandbox();

outside.renew = () => {
  sandbox = createSandbox();
};
outside.answer = (request) => sandbox.fetch(request);
