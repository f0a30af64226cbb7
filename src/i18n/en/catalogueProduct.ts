/** What is said on a product's page beside the choices. */
export const catalogueProduct = {
  discovery: {
    mediumOf: '{{name}}, {{place}} of {{count}}',
    pauseVideo: 'Pause the video',
    playVideo: 'Play the video',
    videoOf: '{{name}}, video',
    zoomHint: 'Pinch or double tap to see more',
    zoomHintDone: 'Got it',
  },
} as const;
