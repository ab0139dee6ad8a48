/**
 * Supplies the English wording for the favourites list: its empty state, item actions, stock
 * labels and result messages. The values are fixed strings, and the colour label ends in a space
 * so that a value can follow it directly.
 */
export const favourites = {
  favourites: {
    emptyTitle: 'Your favourites are empty',
    emptyDescription:
      'Save your favourite items so you don’t lose sight of them and for easy shopping later.',
    getInspired: 'Get inspired',
    moveToBag: 'Move to bag',
    colour: 'Colour: ',
    size: 'Size',
    outOfStock: 'Out of Stock',
    sizeOutOfStockLabel: 'Out of Stock',
    tryDifferentSize: 'Try a different size',
    messages: {
      maximumFavorites:
        "Sorry, we can't add this item. Please remove an existing item from your favourites list and try again.",
      itemRemoved: 'Removed from Favourites',
      favoritesSizeError:
        'Sorry, your favourites limit has been exceeded. Please review your favourites before moving to your shopping bag.',
      contentsChanged: 'Favourites contents changed due to insufficient data',
    },
  },
};
