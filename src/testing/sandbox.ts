import { createSandbox, type Sandbox } from '../../sandbox/program';
import { outside } from './setup';

/** The sandbox of the running test: every HTTP call of the app ends here, without a port. */
export let sandbox: Sandbox;

/** The calls that it has not answered yet. */
export let openCalls: Set<Request>;

outside.renew = () => {
  const made = createSandbox();
  const open = new Set<Request>();
  const fetch = async (request: Request) => {
    open.add(request);
    try {
      return await made.fetch(request);
    } finally {
      open.delete(request);
    }
  };
  sandbox = { ...made, fetch };
  openCalls = open;
};
outside.renew();
outside.answer = (request) => sandbox.fetch(request);
