/*
 * Joins the English texts of the separate areas into one object in the shape i18next takes for a
 * language. The area names vanish in the process: each module's own top-level keys land side by
 * side under `translation`, so a text is looked up as `eGift.removeEgift`, without the module's
 * name.
 */
import { account } from './en/account';
import { addresses } from './en/addresses';
import { auth } from './en/auth';
import { bag } from './en/bag';
import { catalogue } from './en/catalogue';
import { checkout } from './en/checkout';
import { clickAndCollect } from './en/click-and-collect';
import { common } from './en/common';
import { contentBlocks } from './en/content-blocks';
import { content } from './en/content';
import { egift } from './en/egift';
import { favourites } from './en/favourites';
import { ilvo } from './en/ilvo';
import { inbox } from './en/inbox';
import { localisation } from './en/localisation';
import { myFit } from './en/my-fit';
import { navigation } from './en/navigation';
import { onboarding } from './en/onboarding';
import { orderConfirmation } from './en/order-confirmation';
import { orders } from './en/orders';
import { payments } from './en/payments';
import { photoFeed } from './en/photo-feed';
import { plendor } from './en/plendor';
import { productDetails } from './en/product-details';
import { productList } from './en/product-list';
import { reported } from './en/reported';
import { returns } from './en/returns';
import { reviews } from './en/reviews';
import { search } from './en/search';
import { settings } from './en/settings';
import { startup } from './en/startup';
import { support } from './en/support';

/**
 * `translation` is the default namespace of i18next, so lookups need no prefix. The spreads are
 * shallow and the later one wins: if two modules had the same top-level key, the whole earlier
 * group would be replaced, not merged. A new module therefore needs top-level keys of its own.
 */
export const en = {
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
