import { expect, test } from 'vitest';
import { inkOn } from './inkOn';

test.each(['#000000', '#000', 'black', 'rgb(20, 20, 60)', 'rgba(0,0,0,0.8)'])(
  'letters on the dark ground %s are white',
  (ground) => expect(inkOn(ground)).toMatch(/^(#fff(fff)?|white)$/i),
);

test.each(['#FFEEDD', 'white', 'rgba(0,0,0,0.1)', 'no colour', ''])(
  'letters on the ground "%s" keep their colour',
  (ground) => expect(inkOn(ground)).toBeUndefined(),
);
