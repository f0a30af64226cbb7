import { type AppleIdentity, type FacebookIdentity, SocialSignInError } from './SocialSignInTypes';

const POLL_MS = 500;

/** Resolves with the answer that the provider's page sends before it closes. */
function requestIdentity<Identity>(provider: 'facebook' | 'apple'): Promise<Identity> {
  const dialog = window.open(`/svc/social/${provider}`, provider, 'popup,width=420,height=640');
  if (!dialog) return Promise.reject(new SocialSignInError('NOT_HANDLED'));
  return new Promise((resolve, reject) => {
    const finish = (settle: () => void) => {
      clearInterval(watch);
      window.removeEventListener('message', handleMessage);
      settle();
    };
    const handleMessage = ({ source, origin, data }: MessageEvent) => {
      if (source !== dialog || origin !== window.location.origin || !data?.social) return;
      if (data.social.cancelled) finish(() => reject(new SocialSignInError('CANCELED')));
      else if (data.social.token) finish(() => resolve(data.social));
      else finish(() => reject(new SocialSignInError('FAILED')));
    };
    // After the window has closed, its last message may still arrive.
    let wasClosed = false;
    const watch = setInterval(() => {
      if (wasClosed) finish(() => reject(new SocialSignInError('CANCELED')));
      wasClosed = dialog.closed;
    }, POLL_MS);
    window.addEventListener('message', handleMessage);
  });
}

export const SocialSignIn = {
  facebook: (): Promise<FacebookIdentity> => requestIdentity('facebook'),
  apple: (): Promise<AppleIdentity> => requestIdentity('apple'),
};
