/*
 * Checks that the appointment fields carry the slot of the chosen mode when both modes have one,
 * with and without a concept in the back end's answer.
 */
import { expect, test } from 'vitest';
import { QrtDeliveryData } from '@/models/delivery/QrtDeliveryData';
import { readModel } from '@/models/model';
import { buildAppointmentFields } from './buildAppointmentFields';

const home = { id: 'home', date: '2026-12-30', startTime: '09:00', endTime: '13:00' };
const store = { id: 'store', date: '2026-12-31', startTime: '17:00', endTime: '21:00' };

test.each([
  ['home', { gdmsConcept: 'ZENTO' }],
  ['store', { gdmsConcept: 'ZENTO' }],
  ['home', {}],
] as const)(
  'large items come at the time that was chosen for the way of delivery: %s, with %j',
  (mode, answer) => {
    // The empty answer has no concept, yet the slot must still be sent.
    const details = readModel(QrtDeliveryData, answer);
    const fields = buildAppointmentFields({ mode, slots: { home, store } }, details);
    // toMatchObject also compares the length of arrays, so a second slot would fail here.
    expect(fields).toMatchObject({ slots: [{ id: mode }] });
  },
);
