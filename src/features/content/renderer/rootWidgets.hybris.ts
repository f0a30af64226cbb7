/*
 * Supplies the other root's additions: `RotatingImages` replaces the shared carousel for its type,
 * and two more slots are filled by the app, matched by part of their name after the shared tests.
 */
import { RotatingImages } from '../hybris/RotatingImages';
import { ComponentType } from '../models/ComponentType';
import { lazySlot } from '../personal/lazySlot';
import { ReviewCard } from '../reviews/ReviewPrompt';
import { type LocalSlot, nameIncludes, type Widget } from './Widget';

/** Widgets that only this root has, or draws its own way. */
export const rootWidgets: Partial<Record<string, Widget>> = {
  [ComponentType.QRTRotatingImagesComponent]: RotatingImages,
};

export const rootLocalSlots: LocalSlot[] = [
  { test: nameIncludes(ComponentType.RatingsReviewsBanner), Draw: ReviewCard },
  { test: nameIncludes(ComponentType.HTMLStrip), Draw: lazySlot(({ Campaign }) => Campaign) },
];
