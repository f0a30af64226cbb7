import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What becomes of a page that the frame comes to: "read" hands its markup to `onMessage`. */
export type Move = 'follow' | 'stop' | 'read';

export interface WebFrameHandle {
  /** To the page before, inside the frame. False where there is none. */
  goBack: () => boolean;
}

export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  /** An address, or a page of the caller's own, such as a form that sends itself. */
  source: { url: string } | { html: string };
  /** Names the frame for who cannot see it. */
  title: string;
  /** Addresses of those whose messages count. Anybody else's are dropped. */
  hosts?: readonly string[];
  /** Asked for each page, more than once for some. What is no web page goes to the phone unless it is stopped. */
  onMove?: (url: string) => Move;
  /** Also hears of a page that was to be read and did not come: nothing. */
  onMessage?: (data: unknown) => void;
  /** Called when a page begins to load and when it has loaded. */
  onLoading?: (isLoading: boolean) => void;
  /** What stands in place of a page that did not come. A browser shows its own. */
  renderFailure?: (retry: () => void) => ReactElement;
  /** A page lets nobody show it in a frame. On a phone there are no such pages: nothing is a frame there. */
  onRefused?: (url: string) => void;
  /**
   * Runs inside each page, and anew whenever `scriptRound` grows. In a browser nobody can reach into another's page:
   * there the page has to speak by itself.
   */
  script?: string;
  scriptRound?: number;
  /** Leaves nothing behind: for pages that are told secrets. */
  isPrivate?: boolean;
  /**
   * Pages may open an iPhone's payment sheet. Nobody can read such a page: of one that is to be read, `onMessage` hears
   * an empty text.
   */
  hasPaymentSheet?: boolean;
  /** How an Android phone renders the page, where its own choice is wrong. */
  layerType?: 'hardware' | 'software';
  /** Camera and microphone are open to pages of the host that it begins with, and to no other's. */
  usesCamera?: boolean;
  /** The frame is as high as its page, for use inside a scrolling list. */
  growsWithPage?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const originOf = (address: string): string =>
  /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? '';

/** Whether the frame's page may speak to the app. */
export const isHeard = (address: string, hosts: readonly string[] = []): boolean =>
  originOf(address) !== '' && hosts.some((host) => originOf(host) === originOf(address));
