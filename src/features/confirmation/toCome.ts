/*
 * Hands `stillToCome` the loyalty part of the confirmation page, with a component that renders
 * nothing.
 */
import type { ReactElement } from 'react';
import { stillToCome } from '@/utils/stillToCome';
import type { Confirmation } from './Confirmation';

const nothing = (_order: Confirmation): ReactElement | null => null;

export const confirmationToCome = {
  LoyaltyWidget: stillToCome('loyalty', 'what an order earns, and the way into the programme', nothing),
};
