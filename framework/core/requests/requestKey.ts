/*
 * Splits an action type into phase and key: ASK_REQUEST with the reducerId bra gives REQUEST and
 * ASKbra. Types without such a suffix have no phase.
 */
import type { RequestMeta } from '../store/actions';

/** A request action, or its creator. */
export interface RequestRef<Result = unknown> {
  type: string;
  meta?: RequestMeta;
  readonly resultType?: Result;
}

type Phase = 'REQUEST' | 'SUCCESS' | 'FAILURE';

const SUFFIX = /_(REQUEST|SUCCESS|FAILURE)$/;

export const getRequestPhase = ({ type }: RequestRef) =>
  SUFFIX.exec(type)?.[1] as Phase | undefined;

export const getRequestKey = ({ type, meta }: RequestRef) =>
  `${type.replace(SUFFIX, '')}${meta?.reducerId ?? ''}`;
