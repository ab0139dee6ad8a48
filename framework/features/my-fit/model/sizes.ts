/*
 * Converts a bra size between the forms it takes: a saved record, the options a market offers, the
 * option picked from them and the record to send. A picked option keeps its cup in
 * relatedAttribute, and toSizeInput takes the two apart again. For a guest who signs in,
 * prepareMyFitMergeData decides what of the device's size and styles still has to be saved.
 */
import type {
  MyFitAttribute,
  MyFitConfiguration,
  MyFitSizeConfiguration,
} from '@framework/core/app/types';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type {
  MyFitRecord,
  MyFitSizeRecord,
  MyFitStyleRecord,
} from '@framework/services/api/myFit.types';

import type { SavedSize, Translate } from './types';

/** "34DD" has the band "34". */
export const bandOf = (braSize: string) => /^\d+/.exec(braSize)?.[0] ?? '';

export function prepareMyFitSize(size?: SavedSize | null) {
  if (!size) return null;
  // With "34B" and no stored cup the band is "34" and the cup what remains, "B". Without a bra
  // size the measured band counts, but only in inches, and the cup stays empty.
  const braSize = size.bra_size ?? '';
  // A measured band is not always the bra's: 33 inches wear a 34.
  const bandSizeInInch =
    bandOf(braSize) || (size.unit?.toLowerCase() === 'inches' ? (size.band_size_value ?? '') : '');
  return {
    ...size,
    bra_size: braSize,
    bandSizeInInch,
    cup_size: size.cup_size || braSize.replace(bandSizeInInch, ''),
  };
}

export function getSelectedSizeAvailableStatus(
  { primaryAttribute, secondaryAttribute }: MyFitConfiguration,
  saved?: SavedSize | null,
) {
  // A missing size is never available. A market without a secondary attribute asks nothing of the
  // cup.
  const size = prepareMyFitSize(saved);
  return (
    !!size &&
    primaryAttribute.availableOptions.includes(size.bandSizeInInch) &&
    (secondaryAttribute?.availableOptions.includes(size.cup_size) ?? true)
  );
}

const sizeOption = (value: string, attribute_title = ''): ProductAttributeItem => ({
  type: 'text',
  value,
  attribute_title,
  attribute_name: value,
  disabled: false,
});

/**
 * The value stays the bare band, so "34" and "B" give the value "34" and the name "34B".
 * toSizeInput relies on that split.
 */
export const joinBandAndCup = (
  band: ProductAttributeItem,
  cup: ProductAttributeItem,
): ProductAttributeItem => ({
  ...band,
  attribute_title_name: band.value,
  attribute_name: band.value + cup.value,
  relatedAttribute: cup,
});

export function prepareMyFitSizes(
  { title, primaryAttribute, secondaryAttribute }: MyFitConfiguration,
  language: string,
) {
  const inLanguage = (texts: Partial<Record<string, string>>) => texts[language] ?? '';
  const optionsOf = ({ availableOptions, name }: MyFitAttribute) =>
    availableOptions.map((value) => sizeOption(value, inLanguage(name)));
  // Bands 32 and 34 with cups A and B give 32A, 32B, 34A, 34B. Without a secondary attribute the
  // bands stand alone.
  const cups = secondaryAttribute && optionsOf(secondaryAttribute);
  return {
    title: inLanguage(title),
    optionSet: optionsOf(primaryAttribute).flatMap(
      (band) => cups?.map((cup) => joinBandAndCup(band, cup)) ?? band,
    ),
  };
}

export const prepareBraSizeAttributes = (
  sizes: MyFitSizeConfiguration['availableBandSizes'] | undefined,
  t: Translate,
) => sizes?.availableOptions.map((value) => sizeOption(value, sizes.name && t(sizes.name))) ?? [];

export const toSizeInput = ({
  value,
  attribute_name,
  relatedAttribute,
}: ProductAttributeItem): MyFitSizeRecord => ({
  band_size_value: value,
  bra_size: attribute_name,
  cup_size: relatedAttribute?.value ?? '',
});

export const unitToSend = ({ unit }: MyFitSizeRecord) => (unit || 'inches').toUpperCase();

export const sizeOrNull = (size?: MyFitSizeRecord | null) =>
  size && Object.values(size).some((value) => value !== '') ? size : null;

/** The account always wins: the device only fills what it lacks. */
export function prepareMyFitMergeData(
  userFitData: MyFitRecord,
  myFitSize: MyFitSizeRecord | null,
  myFitStylesByLanguage?: MyFitStyleRecord[] | null,
) {
  // Size and styles are judged apart: an account with a size but no styles still receives the
  // styles.
  const size = sizeOrNull(userFitData.size) ? null : sizeOrNull(myFitSize);
  const styles = userFitData.styles?.length ? null : myFitStylesByLanguage;
  return {
    sizeToSave: size ? { ...size, unit: unitToSend(size) } : undefined,
    styleToSave: styles?.length ? styles.map(({ style_id: _id, ...style }) => style) : undefined,
  };
}
