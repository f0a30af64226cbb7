import { settingsRead } from '@/app/firstRequests';

/** The app itself blocks the page for a while, so the configuration is requested and the logo drawn before it. */
settingsRead.then(() => requestAnimationFrame(() => setTimeout(() => import('./start'))));
