/*
 * Reads the feedback, type and reasons sections of the contactUs slice, returning the stored
 * objects themselves and not fresh copies.
 */
import type { RootState } from '@framework/core/registry';

const selectFeedbackOptionResults = ({ contactUs }: RootState) => contactUs;

export const selectFeedbackOptions = (state: RootState) =>
  selectFeedbackOptionResults(state).feedback;
export const selectTypeOptions = (state: RootState) => selectFeedbackOptionResults(state).type;
export const selectReasonsOptions = (state: RootState) =>
  selectFeedbackOptionResults(state).reasons;
