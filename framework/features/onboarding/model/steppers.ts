/*
 * Reduces a campaign's stepper set to its displayable slides, and decides whether an app update
 * makes the update stepper due.
 */
import { compare } from '@framework/core/utils/compare';

import type { Slide, StepperSet, UsableSlide } from './types';

const isUsable = (slide: Slide): slide is UsableSlide =>
  slide.status === 'active' && !!slide.imgUrl && !!slide.title;

export function prepareStepperData({ status, numberOfSlides, steppers }: StepperSet = {}) {
  // The limit counts raw entries before filtering: "3" with one unusable slide among the first
  // three leaves two. A missing, zero or non-numeric limit keeps the whole list.
  const slides = (steppers ?? []).slice(0, Number(numberOfSlides) || undefined).filter(isUsable);
  return { slides, showStepper: status === 'active' && slides.length > 0 };
}

export function getVisibilityOfAppUpdateStepperFlow(
  currentVersion: string | null,
  targetVersion: string | undefined,
  isPreviousVersionSmaller: boolean,
): boolean {
  if (!currentVersion || !targetVersion) return false;
  return isPreviousVersionSmaller && compare(currentVersion, targetVersion, '=');
}
