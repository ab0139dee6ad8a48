import type { AppSliderCta, AspectRatioName } from '@framework/services/api/banners.types';

export const imageAspectRatioMap: Record<AspectRatioName, number> = {
  '2:1': 2,
  '3:2': 1.5,
  '1:1': 1,
  '3:4': 0.75,
};

export const contentVerticalAlignmentToPositionMap: Partial<
  Record<string, 'flex-start' | 'flex-end'>
> = {
  overMediaTop: 'flex-start',
  overMediaBottom: 'flex-end',
};

/** Campaign texts are typed into one-line fields, so editors spell their line breaks out. */
export const parseNewlineDelimiters = (text?: string) => text?.replace(/\\n|<br>/g, '\n');

export const isOverMedia = (position?: string) => !!position?.startsWith('overMedia');

export const parseOutlineType = (outlineType?: string, contentPosition?: string) =>
  isOverMedia(contentPosition) || outlineType === 'none' ? undefined : outlineType;

export const isActive = ({ status }: { status?: string }) => status === 'active';

type Filled<Entry, Field extends keyof Entry> = Entry & Required<Pick<Entry, Field>>;

/** The entries in which the editors filled in every one of `fields`. */
export const withFields = <Entry, Field extends keyof Entry>(
  entries: readonly Entry[] | undefined,
  ...fields: Field[]
) =>
  (entries ?? []).filter((entry): entry is Filled<Entry, Field> =>
    fields.every((field) => entry[field]),
  );

/** A count that comes as a text sets no limit. */
export const takeFirst = <Entry>(entries: readonly Entry[] = [], count?: number | string) =>
  typeof count === 'number' ? entries.slice(0, count) : entries;

export const getCompleteCtas = (ctas?: readonly AppSliderCta[]) =>
  withFields(ctas, 'title', 'imageUrl', 'deepLinkUrl');
