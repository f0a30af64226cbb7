import { areas } from '../catalogue/places';
import { choice, service } from '../service';

/** Positions for the phone: in towns of both roots, and far from every store. */
const PLACES = [
  'Dubai Marina',
  'Downtown Dubai',
  'Yas Island',
  'Hatta',
  'Sharq',
  'Salmiya',
  'Ash Shati',
  'Riffa',
];

/**
 * The phone's answers, and events from outside. `src/platform` asks here before it asks the browser, because a
 * refusal or a missing signal could not be simulated otherwise.
 */
export const phone = service(
  'phone',
  'Phone',
  [
    choice('position', 'Position', 'as the browser', 'refused', 'blocked', 'switched off', 'not found'),
    choice('place', 'Where is it?', 'as the browser', ...PLACES),
    choice('speech', 'What the microphone hears', 'as the browser', 'dresses', 'فساتين', 'nothing'),
    choice('push', 'May messages come?', 'as the browser', 'yes', 'no'),
    choice('tracking', 'May other companies follow? (iOS)', 'authorized', 'denied', 'is not answered'),
    choice('camera', 'Camera', 'as the browser', 'refused', 'blocked', 'missing'),
    choice('applePay', 'Apple Pay', 'pays', 'is closed', 'cannot be used', 'fails', 'is missing'),
    choice('rating', 'Stars for the app', 'are given', 'cannot be asked for'),
    choice('walletPass', 'A pass for the wallet', 'is taken', 'is not taken', 'cannot be shown'),
  ],
  (app) => {
    app.get('/answers/:question', (c) => c.json({ answer: c.var.setting(c.req.param('question')) }));

    app.get('/position', (c) => {
      const area = areas.find(({ name }) => name.en === c.var.setting('place'));
      const place = area && { latitude: area.latitude, longitude: area.longitude };
      return c.json({ answer: c.var.setting('position'), place });
    });

    /** Server-sent events, one for each thing that comes: a page keeps this open while it runs. */
    app.get('/stream', (c) => {
      const { world } = c.var;
      let leave = () => {};
      const body = new ReadableStream<string>({
        start(stream) {
          stream.enqueue(': here\n\n');
          leave = world.listen((arrival) => stream.enqueue(`data: ${JSON.stringify(arrival)}\n\n`));
        },
        cancel: () => leave(),
      }).pipeThrough(new TextEncoderStream());
      return c.body(body, 200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    });
  },
);
