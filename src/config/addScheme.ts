import { ConfigHelper } from './ConfigHelper';

/** Editors' pictures use the scheme of the content: https, except for a sandbox on a developer's machine. */
export const pictureScheme = (): string =>
  ConfigHelper.getAmplienceURL().startsWith('http:') ? 'http:' : 'https:';

/** An address from editors or a back end, which may lack the scheme. */
export const addScheme = (url = ''): string => (url.startsWith('//') ? pictureScheme() + url : url);
