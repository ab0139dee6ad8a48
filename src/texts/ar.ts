/*
 * Joins the Arabic texts of the features into the single translation object that the locale
 * service receives beside the English one. Each part comes from its own module and brings its own
 * top-level groups. The English import is used only as a type, so it disappears at run time and
 * serves to check that no key is missing here.
 */
import { account } from './ar/account';
import { addresses } from './ar/addresses';
import { auth } from './ar/auth';
import { bag } from './ar/bag';
import { catalogue } from './ar/catalogue';
import { checkout } from './ar/checkout';
import { clickAndCollect } from './ar/click-and-collect';
import { common } from './ar/common';
import { contentBlocks } from './ar/content-blocks';
import { content } from './ar/content';
import { egift } from './ar/egift';
import { favourites } from './ar/favourites';
import { ilvo } from './ar/ilvo';
import { inbox } from './ar/inbox';
import { localisation } from './ar/localisation';
import { myFit } from './ar/my-fit';
import { navigation } from './ar/navigation';
import { onboarding } from './ar/onboarding';
import { orderConfirmation } from './ar/order-confirmation';
import { orders } from './ar/orders';
import { payments } from './ar/payments';
import { photoFeed } from './ar/photo-feed';
import { plendor } from './ar/plendor';
import { productDetails } from './ar/product-details';
import { productList } from './ar/product-list';
import { reported } from './ar/reported';
import { returns } from './ar/returns';
import { reviews } from './ar/reviews';
import { search } from './ar/search';
import { settings } from './ar/settings';
import { startup } from './ar/startup';
import { support } from './ar/support';
import type { en } from './en';

/**
 * The spreads are shallow. If two parts used the same top-level key, the later part would replace
 * the whole group of the earlier one, not merge with it: a second video group spread after
 * contentBlocks would drop its play and pause texts. Keep top-level keys unique across the parts.
 */
export const ar: typeof en = {
  translation: {
    ...common,
    ...navigation,
    ...startup,
    ...onboarding,
    ...localisation,
    ...settings,
    ...content,
    ...catalogue,
    ...search,
    ...productDetails,
    ...productList,
    ...favourites,
    ...bag,
    ...auth,
    ...addresses,
    ...clickAndCollect,
    ...checkout,
    ...orderConfirmation,
    ...payments,
    ...contentBlocks,
    ...egift,
    ...ilvo,
    ...plendor,
    ...orders,
    ...returns,
    ...account,
    ...support,
    ...inbox,
    ...reviews,
    ...myFit,
    ...photoFeed,
    ...reported,
  },
};
