import type {
  ExternalAttributes,
  TagManagerAttributes,
} from '@framework/services/api/catalogue.types';

interface NamedProduct {
  name?: string;
  external_attributes?: ExternalAttributes;
  extension_attributes?: ExternalAttributes;
  tagManagerAttributes?: TagManagerAttributes;
}

/** The English name wherever the product's shape keeps it, else the name that is shown. */
export const getAnalyticsProductName = (product: NamedProduct) =>
  product.external_attributes?.tag_manager_attributes?.name ||
  product.extension_attributes?.tag_manager_attributes?.name ||
  product.tagManagerAttributes?.name ||
  product.name ||
  '';
