/*
 * Starts a performance trace for a named flow and hands it to the caller, who stops it.
 */
import { firebase, type PerformanceTrace } from '@framework/platform/firebase';
import type { PublicPart } from '../publicPart';

declare module '@framework/core/registry' {
  interface Services {
    PerformanceService: PublicPart<PerformanceService>;
  }
}

/**
 * Serves when no trace was started, so callers can await `stop()` without a test.
 */
const idleTrace: PerformanceTrace = { async stop() {} };

export class PerformanceService {
  private readonly kit = firebase.performance();

  startMeasurePerformance = async (flow: string) => (await this.kit?.startTrace(flow)) ?? idleTrace;
}

export class PerformanceServiceFallback implements PublicPart<PerformanceService> {
  startMeasurePerformance = async () => idleTrace;
}
