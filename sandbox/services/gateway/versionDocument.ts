import type { Context } from 'hono';
import type { SandboxEnv } from '../../service';

const onBoth = <Value>(value: Value) => ({ ios: value, android: value });

/** The small file that a launch reads first. It names the configuration for the country and concept asked for. */
export function versionDocument(c: Context<SandboxEnv>, state: string) {
  const { origin, pathname } = new URL(c.req.url);
  const gateway = `${origin}${pathname.split('/').slice(0, 3).join('/')}`;
  const { country, file } = c.req.param() as { country: string; file: string };
  const address = (environment: string) => `${gateway}/config/${environment}/${country}/${file}`;
  const documents = { prod: address('prod'), uat: address('uat') };

  return {
    isMaintenance: onBoth(state === 'maintenance'),
    isConceptDisabled: onBoth(state === 'switched off'),
    isOmanSupported: onBoth(c.var.isOn('oman')),
    supportedVersion: onBoth({ minimum: state === 'force update' ? '99.0.0' : '4.0.0', force: ['3.9.9'] }),
    // An old version that is still in use has its own configuration.
    configVersion: onBoth({ '4.10.0': address('legacy') }),
    configVersionBl: onBoth({ '4.10.0': address('legacy') }),
    prodDefaultConfig: documents.prod,
    uatDefaultConfig: documents.uat,
    prodDefaultConfigBl: documents.prod,
    uatDefaultConfigBl: documents.uat,
    prodDefaultConfigPrimary: documents.prod,
  };
}
