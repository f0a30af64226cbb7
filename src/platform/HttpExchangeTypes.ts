export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string;
}

export interface HttpAnswer {
  status: number;
  /** Target of a redirect, which is not followed. */
  location?: string;
  /** The Set-Cookie lines, none of which is kept. */
  cookies: string[];
  body: string;
}
