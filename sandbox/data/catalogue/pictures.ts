import type { MediaEntry, MediaLocation } from '@framework/services/api/catalogue.types';

import type { View } from '../../art/scenes.ts';
import type { World } from '../../world/World.ts';
import type { Language } from '../markets.ts';
import type { Category } from './categories.ts';
import type { Product } from './products.ts';

/** A picture keeps its file name in every rendition. */
export const pictureUrl = (world: World, code: string, view: View = 'front', rendition = 'full') =>
  `${world.origin}/pictures/products/${rendition}/${code}_${view}.svg`;

/** The products side by side in a wide picture, or staggered down a tall one. */
export const compositionUrl = (world: World, codes: string[], width: number, height: number) =>
  `${world.origin}/pictures/compositions/${width}x${height}/${codes.join('_')}.svg`;

/** A department's picture is its wordmark; any other category shows one of its products. */
export const categoryPictureUrl = (world: World, category: Category, language: Language) =>
  `${world.origin}/pictures/categories/${language}/${category.id}.svg`;

export const viewsOf = (product: Product): View[] =>
  product.style.hasOnePicture ? ['front'] : ['front', 'styled', 'detail'];

export const mediaOf = (world: World, product: Product) =>
  viewsOf(product).map((view, position): MediaEntry => {
    const locations: MediaLocation[] = ['ASSETS_PDP', 'ASSETS_PLP'];
    if (position === 0) locations.push('ASSETS_SWATCH', 'ASSETS_CART');
    return {
      media_type: 'image',
      base_url: pictureUrl(world, product.code, view),
      supported_locations: locations,
      sorting: locations.map((location) => ({ location, sorting: position })),
      image_attributes: {
        renditions: {
          product_zoom_large: pictureUrl(world, product.code, view, 'zoom'),
          product_listing: pictureUrl(world, product.code, view, 'listing'),
          cart: pictureUrl(world, product.code, view, 'cart'),
        },
      },
    };
  });
