/*
 * Holds the English wording for the product filters, the swipe hints and the show and hide labels.
 * The result count is built by counted from one phrase and spread in beside the fixed button
 * labels.
 */
import { counted } from '../counted';
import { plural } from './nouns';

export const productList = {
  productFilters: {
    sortBy: 'Sort By',
    button: {
      ...counted('results', plural('{{productsCount}} Result')),
      showResults: 'Show Results',
      save: 'Save',
      clear: 'Clear',
      selectAll: 'Select All',
    },
    priceUnder: 'under {{currency}} {{price}} ',
    priceBetween: '{{currency}} {{firstPrice}} - {{currency}} {{secondPrice}}',
  },
  tutorials: {
    productCard: {
      swipeImages: 'Swipe images to see all photos here',
      swipeColours: 'Swipe and tap colours to see all variations',
    },
  },
  hide: 'Hide',
  show: 'Show',
  filtered_by: 'Filtered By',
};
