/**
 * Gives the English title and text for a page that has no content yet.
 */
export const content = {
  emptyPage: {
    title: 'Nothing here yet',
    text: 'We are putting something lovely together. Please check back soon.',
  },
};
