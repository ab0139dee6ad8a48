/*
 * Groups the address options under their initials for browsing, and narrows them to one untitled
 * section when a text is searched.
 */
import type { AddressFormOption } from '@framework/services/api/cart.types';

/** Shorter texts narrow neither the suggestions nor the options. */
export const MIN_SEARCH_LENGTH = 3;
export const TYPING_PAUSE_MS = 500;

export interface OptionSection {
  title: string;
  data: AddressFormOption[];
}

function byLabel(a: AddressFormOption, b: AddressFormOption) {
  const [first, second] = [a.label.toLowerCase(), b.label.toLowerCase()];
  return Number(first > second) - Number(first < second);
}

export function groupByInitial(options: AddressFormOption[]): OptionSection[] {
  const groups = new Map<string, AddressFormOption[]>();
  // Sorts a copy, as sort would reorder the caller's array. The Map keeps insertion order, so
  // sorted options give sorted sections.
  for (const option of [...options].sort(byLabel)) {
    const initial = option.label.charAt(0).toUpperCase().trim();
    groups.set(initial, [...(groups.get(initial) ?? []), option]);
  }
  return [...groups].map(([title, data]) => ({ title, data }));
}

/**
 * The minimum length is not enforced here: a blank text matches every option.
 */
export function searchSections(sections: OptionSection[], text: string): OptionSection[] {
  const query = text.trim().toLowerCase();
  const data = sections
    .flatMap((section) => section.data)
    .filter(({ label }) => label.toLowerCase().includes(query));
  return data.length > 0 ? [{ title: '', data }] : [];
}
