import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';

/** Here for a brand to override, when it dresses the size sheet's confirm button. */
export function useProductAttributesSheetButtonProps(props: ButtonProps): ButtonProps {
  return props;
}
