/** Links that the sandbox's panel hands to the app. Those that came before it was open come first. */
export const IncomingLinks = {
  subscribe(take: (url: string) => void): () => void {
    const stream = new EventSource('/svc/phone/stream');
    stream.onmessage = ({ data }) => {
      const { kind, url } = JSON.parse(data);
      if (kind === 'link') take(url);
    };
    return () => stream.close();
  },
};
