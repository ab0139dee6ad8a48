/*
 * Shapes the error answers. The helpers throw a Refusal from any depth of a handler, and whoever
 * catches it builds the body from its status and fields.
 */
import { randomUUID } from 'node:crypto';
import { STATUS_CODES } from 'node:http';

export interface ErrorFields {
  message?: string;
  error_code?: string;
  parameters?: unknown;
}

/**
 * The fields are spread last, so they win over the defaults. A refusal without a message yields a
 * body without one.
 */
export const errorBody = (status: number, path: string, fields: ErrorFields) => ({
  timestamp: Date.now(),
  status,
  error: STATUS_CODES[status],
  path,
  requestId: randomUUID(),
  ...fields,
});

export class Refusal extends Error {
  readonly status: number;
  readonly fields: ErrorFields;

  constructor(status: number, fields: ErrorFields = {}) {
    super(fields.message);
    this.status = status;
    this.fields = fields;
  }
}

/** Ends the request with the gateway's error body. */
export function refuse(status: number, error_code: string, message: string): never {
  throw new Refusal(status, { error_code, message });
}

export function invalid(message: string): never {
  return refuse(400, 'ERROR_PARAMETERS_VALIDATION', message);
}

/**
 * An undefined body gives an empty response, with no content type.
 */
export const jsonResponse = (status: number, body: unknown) =>
  body === undefined
    ? new Response(null, { status })
    : new Response(JSON.stringify(body), {
        status,
        headers: { 'Content-Type': 'application/json' },
      });
