/** What is said on a product's page beside the choices. */
export const catalogueProduct = {
  discovery: {
    mediumOf: '{{name}}، {{place}} من {{count}}',
    pauseVideo: 'إيقاف الفيديو',
    playVideo: 'تشغيل الفيديو',
    videoOf: '{{name}}، فيديو',
    zoomHint: 'قرّب بإصبعين أو بنقرتين لترى التفاصيل',
    zoomHintDone: 'فهمت',
  },
} as const;
