import type { SagaGenerator } from 'typed-redux-saga';

/** Every saga names its result, so that sagas which call each other by name stay typable. */
export type Saga<Result = void> = SagaGenerator<Result>;
