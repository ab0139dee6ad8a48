/*
 * Prepares the style finder's steps and turns her choices into search parameters, a record to save
 * and the texts and pictures of a saved style. Options are known by translation keys while she
 * chooses, but chosenTexts translates them before they are searched for or saved. The way back
 * from a saved style therefore translates the options again and compares texts. Steps come from
 * prepareMyStylesData first, and withDependentImages then adjusts the pictures to the selection.
 */
import type { MyFitStyleStep } from '@framework/core/app/types';
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { STYLE_COLOR_FILTER_NAME } from '@framework/core/constants/filters';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type { SearchFacet, SearchFacetOption } from '@framework/services/api/catalogue.types';
import type { MyFitStyle, MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { injectLocaleService } from '@framework/services/inject';

import type { StyleSelection, StyleStep, Translate } from './types';

/** The last piece of an option's translation key names it in image addresses. */
export const getMyFitStepOptionValue = (value = '') => value.split('.').at(-1) ?? '';

const styleImage = (template: string, name: string) => template.replace('{style_name}', name);

export const isColorCode = (swatch?: string) => !!swatch?.startsWith('#');

function toSwatch({ value: label = '' }: Partial<SearchFacetOption>): ProductAttributeItem {
  // "Red, swatch_color:#ff0000" splits into "Red" and "#ff0000". The group must not capture, or
  // split would put "color" between the two. A label without a swatch gives just a name, an image
  // type and an empty value.
  const [name = '', swatchImage] = label.split(/, swatch_(?:image|color):/);
  return {
    ...(isColorCode(swatchImage) ? { type: 'color', rgb_color: swatchImage } : { type: 'image' }),
    value: swatchImage ?? '',
    swatchImage,
    attribute_title: name,
    attribute_name: name,
    disabled: false,
  };
}

export function prepareMyStylesData(
  myStyleSteps: MyFitStyleStep[],
  facets: SearchFacet[],
  imageUri: string,
): StyleStep[] {
  // Without this facet the colour step has no swatches, but the other steps are unaffected.
  const swatches =
    facets.find(({ id }) => id === `${STYLE_COLOR_FILTER_NAME}.label`)?.options?.map(toSwatch) ??
    [];
  return myStyleSteps.map((step) => ({
    ...step,
    stepAttributeOption: step.type === 'color' ? swatches : [],
    stepOptions: (step.stepOptions ?? []).map(({ value, description }) => ({
      value,
      description,
      image: styleImage(imageUri, getMyFitStepOptionValue(value)),
    })),
  }));
}

/** A lining is pictured on the bra type that was chosen before it. */
export function withDependentImages(step: StyleStep, selection: StyleSelection): StyleStep {
  if (!step.imageDependency) return step;
  // Nothing chosen yet gives an empty string, which leaves the pictures as they are.
  const earlier = getMyFitStepOptionValue(selection[step.imageDependency]?.value);
  const stepOptions = step.stepOptions.map((option) => {
    const own = getMyFitStepOptionValue(option.value);
    // For "padded" after "wired" the name in the address becomes "wiredpadded". The step must
    // still have its first pictures: a second pass over the result would make it
    // "wiredwiredpadded".
    return { ...option, image: option.image.replace(own, earlier + own) };
  });
  return { ...step, stepOptions };
}

export function prepareMyFitStylesDisplayDataItemAttributes(
  { padding, bra_coverage, preferred_colors }: MyFitStyle,
  t: Translate,
) {
  const colorsData = preferred_colors?.map(({ swatch_image = '' }) => swatch_image) ?? [];
  const attributes = [padding, bra_coverage, colorsData.length > 0 ? t('myStyle.colors') : ''];
  // An empty list vanishes in flatMap, so missing texts leave no gap. "Push-Up" without a coverage
  // but with two colours gives two attributes: "Push-Up" and the word for colours.
  return { colorsData, attributesData: attributes.flatMap((text) => text || []) };
}

export function prepareMyFitStylesDisplayData(
  [typeStep]: MyFitStyleStep[],
  savedStyles: MyFitStyleRecord[],
  imageUriPath: string,
  t: Translate,
) {
  return savedStyles.map((style) => {
    const title = (typeStep?.requestDataType && style.bra_type) || '';
    // The saved text matches only in the language it was saved in. Without a match the title still
    // shows, but the picture's name is the bare prefix.
    const option = typeStep?.stepOptions.find(({ value }) => t(value) === title);
    const { attributesData, colorsData } = prepareMyFitStylesDisplayDataItemAttributes(style, t);
    return {
      id: style.style_id,
      title,
      imageUri: styleImage(imageUriPath, `DaVaz${getMyFitStepOptionValue(option?.value)}`),
      braAttributes: attributesData,
      selectedColors: colorsData,
      originalResponseData: style,
    };
  });
}

export const prepareMyFitStylePlpTitle = ({ bra_type, padding }: MyFitStyle) =>
  injectLocaleService().joinList([bra_type, padding]);

/**
 * Both the search and the saved record take their texts from here, so a style is saved in the
 * words it was searched with.
 */
const chosenTexts = (t: Translate, selection: StyleSelection) =>
  Object.entries(selection).map(([field, { value }]) => [field, t(value)] as const);

/**
 * A field that facetIds does not map, or a null map, leaves the field's own name as the filter's
 * id.
 */
export const prepareMyStylesOptions = (
  t: Translate,
  selection: StyleSelection,
  facetIds: Partial<Record<string, string>> | null,
) => ({
  categoryIds: SEARCH_CATEGORY_ID,
  params: chosenTexts(t, selection).map(([field, text]) => ({
    id: facetIds?.[field] ?? field,
    values: [text],
  })),
});

/**
 * The colours are written last and are an empty list when none are given, so a saved style has the
 * field either way.
 */
export const prepareMyStylesSaveData = (
  t: Translate,
  selection: StyleSelection,
  colors: ProductAttributeItem[] = [],
): MyFitStyle => ({
  ...Object.fromEntries(chosenTexts(t, selection)),
  preferred_colors: colors.map(({ attribute_name, swatchImage }) => ({
    color: attribute_name,
    swatch_type: 'image',
    swatch_image: swatchImage,
  })),
});

/** The saved styles as they would be with the one that is being chosen. */
export const prepareMyStylesAnalyticsData = (
  working: MyFitStyle,
  saved: MyFitStyleRecord[],
  styleId?: number,
) =>
  styleId === undefined
    ? [working, ...saved]
    : saved.map((style) => (style.style_id === styleId ? working : style));

export function prepareFirstStepEditStyleData(
  t: Translate,
  [typeStep]: StyleStep[],
  edited?: MyFitStyle,
): StyleSelection {
  // Reverses the translation done on saving. A new style, or a type that no option matches, starts
  // with an empty selection.
  const option = edited && typeStep?.stepOptions.find(({ value }) => t(value) === edited.bra_type);
  return typeStep && option ? { [typeStep.requestDataType]: option } : {};
}

export function prepareLastStepData(t: Translate, style: MyFitStyle = {}) {
  const { attributesData, colorsData } = prepareMyFitStylesDisplayDataItemAttributes(style, t);
  return { title: style.bra_type ?? '', attributes: attributesData, colors: colorsData };
}
