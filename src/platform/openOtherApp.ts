import { Linking } from 'react-native';

/** Schemes that would run or read something here instead of opening another app. */
export const UNSAFE = /^(?:javascript|vbscript|data|blob|file|content|about|intent):/i;

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Pages on Android name an app as "intent://way#Intent;scheme=app;package=its.name;S.browser_fallback_url=page;end". */
function readIntent(url: string): string[] {
  const [way, facts = ''] = url.replace(/^intent:/i, '').split('#Intent;');
  const fact = (name: string) => new RegExp(`(?:^|;)${name}=([^;]*)`).exec(facts)?.[1] ?? '';
  const page = decode(fact('S\\.browser_fallback_url'));
  return [
    fact('scheme') && `${fact('scheme')}:${way}`,
    /^https?:/i.test(page) ? page : '',
    fact('package') && `market://details?id=${fact('package')}`,
  ];
}

/** Opens the app that an address belongs to, or a replacement page when it isn't installed. Tells whether it could. */
export async function openOtherApp(url: string): Promise<boolean> {
  for (const address of /^intent:/i.test(url) ? readIntent(url) : [url]) {
    if (!address || UNSAFE.test(address)) continue;
    const isOpen = await Linking.openURL(address).then(
      () => true,
      () => false,
    );
    if (isOpen) return true;
  }
  return false;
}
