import { hostModule } from './hostModule';

export interface RecaptchaClient {
  execute(action: string): Promise<string>;
}

export const Recaptcha = {
  async fetchClient(siteKey: string): Promise<RecaptchaClient> {
    const host = hostModule('Recaptcha');
    if (!host) throw new Error('The host offers no reCAPTCHA');
    await host.fetchClient(siteKey);
    return { execute: (action) => host.execute(action) };
  },
};
