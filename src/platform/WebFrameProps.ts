import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How to handle a page that the frame opens. "read" hands its markup to `onMessage`. */
export type Move = 'follow' | 'stop' | 'read';

export interface WebFrameHandle {
  /** Goes back to the previous page inside the frame. Returns false if there is none. */
  goBack: () => boolean;
}

export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  /** An address, or the caller's own page, such as a form that sends itself. */
  source: { url: string } | { html: string };
  /** The frame's name for screen readers. */
  title: string;
  /** Hosts whose messages are accepted. */
  hosts?: readonly string[];
  /** Messages that are accepted from every page. */
  words?: readonly unknown[];
  /**
   * Called for each page, sometimes twice, and with its final address before it counts as loaded. Until then, it may
   * redirect. Other addresses go to the phone unless they are stopped.
   */
  onMove?: (url: string, hasLoaded: boolean) => Move;
  /** Hears `undefined` when a page that was to be read has failed. */
  onMessage?: (data: unknown) => void;
  /** Tells whether anything of the page is still loading. */
  onLoading?: (isLoading: boolean) => void;
  /** Replaces a page that failed to load. Browsers show their own. */
  renderFailure?: (retry: () => void) => ReactElement;
  /** Called when a page refuses to be framed. Phones have no such pages. */
  onRefused?: (url: string) => void;
  /**
   * Runs inside each page, and again whenever `scriptRound` grows. In a browser the page has to send its messages
   * itself, because foreign pages can't be scripted.
   */
  script?: string;
  scriptRound?: number;
  /** For payments and pages with secrets: stores nothing, and stays when a link wants a new window. */
  isPrivate?: boolean;
  /**
   * Lets pages open an iPhone's payment sheet. Before iOS 16 such pages can't be read: `onMessage` hears `undefined`
   * instead.
   */
  hasPaymentSheet?: boolean;
  /** Android's way of rendering the page, where its own choice is wrong. */
  layerType?: 'hardware' | 'software';
  /** Opens camera and microphone to pages of the first page's host, and to no others. */
  usesCamera?: boolean;
  /** The frame is as high as its page, for use inside a scrolling list. */
  growsWithPage?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const originOf = (address: string): string =>
  /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? '';

/** Tells whether the frame's page may send this message to the app. */
export const isHeard = (
  message: unknown,
  address: string,
  { hosts = [], words = [] }: Pick<WebFrameProps, 'hosts' | 'words'>,
): boolean =>
  words.includes(message) ||
  (originOf(address) !== '' && hosts.some((host) => originOf(host) === originOf(address)));
