export interface Slide {
  status?: string;
  imgUrl?: string;
  title?: string;
  text?: string;
}

export interface UsableSlide extends Slide {
  imgUrl: string;
  title: string;
}

export interface StepperSet {
  status?: string;
  numberOfSlides?: number | string;
  steppers?: Slide[];
  descriptionPresetName?: string;
  descriptionColor?: string;
  /** The version whose users get the what's-new stepper. */
  targetAppVersion?: string;
}

/** The data of the personalisation campaign "STEPPERS". */
export interface StepperBlock {
  freshInstall?: StepperSet;
  appUpdates?: StepperSet;
}

export interface StepperData extends StepperSet {
  steppers: UsableSlide[];
}
