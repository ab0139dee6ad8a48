/*
 * Holds the English wording for the customer photo feed, its photo report form and the home page
 * blocks that lead to it. Two shared groups are defined first, and the exported object then
 * exposes each of them under two names.
 */
import { webShopDomain } from '../webShopDomain';

/**
 * The second text is a template literal, so webShopDomain is inserted once, when the module loads,
 * and isn't a placeholder to be filled later.
 */
const feed = {
  textFirst:
    'Share your personal style and see how others are styling their favourites from Halvenor.',
  textSecond: `Tag your picture with @Vorn and #VornStyle for a chance to be featured on ${webShopDomain} and in our stories`,
  textThird:
    'Psst! You can shop straight from the feed below, just click through if you see something you like.',
  privacyNotice: 'Read our privacy notice',
  exploringStyle: {
    reportPhoto: 'Report photo',
    getTheLook: 'Get the look',
    poweredByOlapic: 'Powered by Olapic',
  },
};

/**
 * The \n in the title and success text are deliberate line breaks, so a reworded string needs its
 * break placed again.
 */
const reportPhoto = {
  email: 'Email',
  reason: 'Reason',
  report: 'Report',
  continueShopping: 'Continue shopping',
  title: 'Are you sure you want to\nremove this photo?',
  text: 'You can remove your own photo or report photos you find inappropriate, believe are violating the law, or infringing someone’s rights. All images are reviewed before they are published and the reported photos are removed for further review.',
  successTitle: 'Thank you!',
  successText: 'This photo has been reported,\nand will be reviewed soon',
};

/**
 * Both feed keys refer to the same object, as do both report keys, so an edit to either constant
 * shows under both names. Wording for just one of them needs an object of its own.
 */
export const photoFeed = {
  home_page: {
    vornStyle: {
      title: 'Styled by you',
      subtitle:
        'Tag your photos with #VornStyle for a chance to be featured on our website, in our marketing materials and in our stores.',
      viewAll: 'View all styles',
    },
  },
  instagramBlock: {
    title: 'Styled by you',
    text: 'We love to see how you style your favourites. Keep sharing with @Vorn and #VornStyle',
    buttonText: 'View all styles',
  },
  olapic: feed,
  instagramFeed: feed,
  olapicReportPhoto: reportPhoto,
  instagramFeedReportPhoto: reportPhoto,
};
