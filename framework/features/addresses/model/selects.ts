/*
 * Keeps dependent selects of an address form consistent with one another. A change starts in
 * updateSelectValue, which returns the chosen field and its dependents with their choices cleared.
 * adjustRelatedOptions then takes a whole form, fills in parents that a child's choice implies and
 * cuts the children's options down to the parent's choice. Both find their way through
 * dependentsOf, and neither changes the values it is given.
 */
import type { AddressFormOption } from '@framework/services/api/cart.types';

import type { AddressFormValues, SelectFieldValue } from './types';

type Value = AddressFormValues[string] | undefined;

const isSelect = (value: Value): value is SelectFieldValue => typeof value === 'object';

export const getChoice = (value: Value) => (isSelect(value) ? value.selected : null);

/** Every select that depends on the field, each before those that depend on it in turn. */
function dependentsOf(values: AddressFormValues, name: string, above = [name]): SelectFieldValue[] {
  // The names passed so far stop a loop: if A depends on B and B on A, the walk from A yields B
  // and ends there.
  return Object.values(values)
    .filter(isSelect)
    .filter(
      ({ fieldName, parentFieldName }) => parentFieldName === name && !above.includes(fieldName),
    )
    .flatMap((child) => [
      child,
      ...dependentsOf(values, child.fieldName, [...above, child.fieldName]),
    ]);
}

function withImpliedChoice(parent: SelectFieldValue, child: SelectFieldValue): SelectFieldValue {
  // The implied option is looked up among the parent's own options, so it carries its own parent
  // and the next link up can go on from it. If it is not on offer, the parent's choice becomes
  // null.
  const implied = child.selected?.parent;
  if (!implied) return parent;
  return {
    ...parent,
    selected: parent.options.find(({ value }) => value === implied.value) ?? null,
  };
}

function narrow(
  child: SelectFieldValue,
  { selected, visible }: SelectFieldValue,
): SelectFieldValue {
  // Without a parent's choice the child is locked only if the shopper can see the parent. A hidden
  // parent could never be chosen, so its child stays open with its full options.
  if (!selected) return { ...child, selected: null, disabled: visible };
  const belongs = ({ parent }: AddressFormOption) => parent?.value === selected.value;
  return {
    ...child,
    selected: child.selected?.parent && !belongs(child.selected) ? null : child.selected,
    disabled: false,
    options: visible ? child.options.filter(belongs) : child.options,
  };
}

/** Choices first imply their parents' from the bottom up; then options narrow from the top down. */
export function adjustRelatedOptions(values: AddressFormValues): AddressFormValues {
  const result = { ...values };
  const topDown = Object.values(values)
    .filter(isSelect)
    .filter(({ parentFieldName }) => !isSelect(values[parentFieldName ?? '']))
    .flatMap(({ fieldName }) => dependentsOf(values, fieldName));

  function revise(
    links: SelectFieldValue[],
    change: (parent: SelectFieldValue, child: SelectFieldValue) => SelectFieldValue,
  ) {
    for (const { fieldName, parentFieldName } of links) {
      // Read from the result, not from the input, so that each link sees what the links before it
      // changed.
      const [parent, child] = [result[parentFieldName ?? ''], result[fieldName]];
      if (!isSelect(parent) || !isSelect(child)) continue;
      const changed = change(parent, child);
      result[changed.fieldName] = changed;
    }
  }

  // With city under region under country, the reversed links run city, region: a chosen city sets
  // its region, and that region then sets its country.
  revise([...topDown].reverse(), withImpliedChoice);
  revise(topDown, (parent, child) => narrow(child, parent));
  return result;
}

/** The entries that a choice changes. Give it the empty form, whose options are not narrowed. */
export function updateSelectValue(
  values: AddressFormValues,
  name: string,
  selected: AddressFormOption,
): AddressFormValues {
  const field = values[name];
  if (!isSelect(field)) return {};
  const cleared = dependentsOf(values, name).map((child) => ({ ...child, selected: null }));
  return Object.fromEntries(
    [{ ...field, selected }, ...cleared].map((entry) => [entry.fieldName, entry]),
  );
}
