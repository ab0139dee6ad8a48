import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { createUnexpectedAnswerError, RequestError } from '@framework/core/errors/RequestError';
import { encodePath, encodeQuery, type Path, type Query } from './address';
import { provideCustomError } from './failures';
import type { ExpectedShape } from './shapes';
import { withoutNulls } from './withoutNulls';

// Android gives up on a silent server by itself only when the connection drops.
const READ_LIMIT_MS = 30_000;
const WRITE_LIMIT_MS = 90_000;

export interface ClientSettings {
  config: { baseURL?: string };
}

export type HeaderTable = Record<string, string>;

export interface RequestOptions extends ExpectedShape {
  params?: Query;
  /** These win over the client's common headers. */
  headers?: HeaderTable;
  /** For a question that is sent as a POST, but counts as a read. */
  isRead?: boolean;
  limitMs?: number;
}

export type HttpRequest<Options = RequestOptions> = Partial<Options> &
  RequestOptions & {
    method: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'DELETE';
    path: Path;
    body?: unknown;
  };

export const isReading = ({
  method,
  isRead = method === 'GET' || method === 'HEAD',
}: Pick<HttpRequest, 'method' | 'isRead'>) => isRead;

/** The base of every REST client. Each call gives the answer's body or fails with a `RequestError`. */
export class NetworkEngine<Options extends RequestOptions = RequestOptions> {
  readonly baseUrl: string;

  constructor({ config }: ClientSettings) {
    this.baseUrl = config.baseURL ?? '';
  }

  get<Answer = unknown>(path: Path, options: Partial<Options> = {}) {
    return this.bodyOf<Answer>({ ...options, method: 'GET', path });
  }

  post<Answer = unknown>(path: Path, body?: unknown, options: Partial<Options> = {}) {
    return this.bodyOf<Answer>({ ...options, method: 'POST', path, body });
  }

  put<Answer = unknown>(path: Path, body?: unknown, options: Partial<Options> = {}) {
    return this.bodyOf<Answer>({ ...options, method: 'PUT', path, body });
  }

  remove<Answer = unknown>(path: Path, options: Partial<Options> = {}) {
    return this.bodyOf<Answer>({ ...options, method: 'DELETE', path });
  }

  /** Gives the answer's headers. */
  async head(path: Path, options: Partial<Options> = {}): Promise<Record<string, unknown>> {
    return (await this.applyInterceptors({ ...options, method: 'HEAD', path })).headers;
  }

  getHeaders(): HeaderTable {
    return {};
  }

  protected getConfig(request: HttpRequest<Options>): AxiosRequestConfig {
    const { method, path, params, headers, body } = request;
    return {
      method,
      baseURL: this.baseUrl,
      url: encodePath(path),
      params,
      paramsSerializer: { serialize: encodeQuery },
      data: body,
      timeout: request.limitMs ?? (isReading(request) ? READ_LIMIT_MS : WRITE_LIMIT_MS),
      headers: {
        ...this.getHeaders(),
        // Under a JSON content type axios would turn the form into JSON. It adds the boundary itself.
        ...(body instanceof FormData && { 'Content-Type': 'multipart/form-data' }),
        ...headers,
      },
    };
  }

  /** Sends a request with whatever this client does before and after. */
  protected applyInterceptors<Answer>(
    request: HttpRequest<Options>,
  ): Promise<AxiosResponse<Answer>> {
    return this.send<Answer>(request).catch(provideCustomError);
  }

  protected async send<Answer>(request: HttpRequest<Options>): Promise<AxiosResponse<Answer>> {
    return axios.request<Answer>(this.getConfig(request));
  }

  private async bodyOf<Answer>(request: HttpRequest<Options>) {
    const { data } = await this.applyInterceptors<Answer>(request);
    if (request.isExpected?.(data) === false)
      throw new RequestError(createUnexpectedAnswerError('The answer has an unexpected shape'));
    return withoutNulls(data);
  }
}
