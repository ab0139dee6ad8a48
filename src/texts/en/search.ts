/**
 * Holds the English wording for searching by text or photo. The no-results text stops at 'on'
 * without a placeholder for the term, while the promo text carries {{couponCode}} inside its
 * sentence.
 */
export const search = {
  search_input: {
    clear: 'Clear',
    return_button_label: 'Search',
  },
  trending_searches: {
    title: 'Trending Searches',
  },
  recent_searches: {
    title: 'Recent Searches',
    clear: 'Clear',
  },
  no_search_results: {
    title: 'We’re sorry!',
    text: 'We didn’t find any search results for your search on',
  },
  search_by_image: {
    close: 'Close',
    copy: 'Copy code',
    description: 'Use the code {{couponCode}} in your bag to enjoy your discount.',
    takePhoto: 'Search with a photo',
    title: 'Here’s your promo code',
  },
};
