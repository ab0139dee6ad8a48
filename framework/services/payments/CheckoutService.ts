import axios, { isAxiosError } from 'axios';
import {
  checkoutTokenizationError,
  createInternetConnectionErrorPreset,
  RequestError,
} from '@framework/core/errors/RequestError';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { getErrorMessage } from '../crashlytics/reports';
import type { CardToken, CardTokenFailure, CardTokenRequest } from './cardTokens';
import { checkoutErrorMap } from './checkoutErrorMap';

declare module '@framework/core/registry' {
  interface Services {
    CheckoutService: CheckoutService;
  }
}

export interface CheckoutSettings {
  /** In place of the card gateway's own address. */
  tokensUrl?: string;
}

const TIME_LIMIT_MS = 30_000;
const DEFAULT_REPORT = 'tokenizeCreditCard error';

// The gateway's test keys work on its test host only.
const getTokensUrl = (key: string) =>
  `https://api.${/^pk_(sbox|test)_/.test(key) ? 'sandbox.' : ''}checkout.com/tokens`;

/** Trades card details for a token, so that no card number reaches the shop's back end. */
export class CheckoutService {
  private readonly crashlytics: CrashlyticService;
  private readonly tokensUrl: string | undefined;

  constructor(crashlytics: CrashlyticService, settings?: CheckoutSettings) {
    this.crashlytics = crashlytics;
    this.tokensUrl = settings?.tokensUrl;
  }

  async tokenizeCreditCard(key: string, body: CardTokenRequest): Promise<CardToken> {
    try {
      return await this.tokenize({ key, body });
    } catch (error) {
      // The error holds the request, card and all: only its message may leave this method.
      const message = getErrorMessage(error, DEFAULT_REPORT);
      const answer = isAxiosError<CardTokenFailure | undefined>(error) ? error.response : undefined;
      const code = answer?.data?.error_code ?? DEFAULT_REPORT;
      this.crashlytics.log(message, { message, code }, 'log', ['CheckoutService']);

      if (!answer) throw new RequestError(createInternetConnectionErrorPreset(message));
      const gatewayCode = answer.data?.error_codes?.[0] ?? '';
      throw new RequestError(checkoutTokenizationError(checkoutErrorMap[gatewayCode] ?? ''));
    }
  }

  private async tokenize({ key, body }: { key: string; body: CardTokenRequest }) {
    const { data } = await axios.post<CardToken>(this.tokensUrl || getTokensUrl(key), body, {
      headers: { Authorization: key },
      timeout: TIME_LIMIT_MS,
    });
    return data;
  }
}
