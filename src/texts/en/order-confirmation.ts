/*
 * Holds the English wording shown once an order is placed, together with the empty bag text and
 * the benefits of registering. Nearly all entries are fixed strings, some with double-braced
 * placeholders to be filled by the user of the text. The membership points entry alone goes
 * through plural and counted, because its noun changes with the number.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * Several flow_summary entries are fragments, such as "Receive", "10% discount" and "off your
 * first order". They carry no spaces at their ends, so whatever joins them has to add the spacing.
 */
export const orderConfirmation = {
  flow_summary: {
    title: 'Your bag is empty',
    description: 'Discover something you love and it will be waiting for you here.',
    continue_shopping: 'Continue shopping',
    view_my_favourites: 'View my favourites',
    thank_for_order: 'Thank You for Your Order!',
    order_will_be_sent_to:
      'Your order has been placed\nand the receipt will be sent to {{email}}.\n',
    details_missing: 'Your order has been placed, but its details could not be loaded.',
    order_reference_number: 'Order Reference Number: {{referenceNumber}}.',
    complete_registration: 'Complete registration',
    complete_registration_benefits: 'Complete registration to get member benefits',
    receive: 'Receive',
    discount: '10% discount',
    off_your_first_order: 'off your first order',
    save_your_details: 'Save your details for',
    faster_checkout: 'faster checkout',
    tracked_orders: 'Tracked orders',
    and: 'and',
    free_delivery: 'free delivery',
    viewMyOrder: 'View my order',
    spent_and_earned: 'You’ve spent {{currency}} {{price}}',
    ...counted('membership_points', plural('{{points}} membership point')),
    claim_points_and_gain: 'Gain',
    register: 'Register',
    of_free_membership: 'of free membership.',
    all_the_benefits: 'all the benefits',
  },
  orderConfirmation: {
    continueShopping: 'Continue shopping',
    youMayAlsoLike: 'You may also like',
    needSupport: 'Need Support?',
    VisitFAQ: 'Visit our FAQ and Help section',
    clickAndCollectTitle: 'Collect order - pick up order from {{storeName}}',
    paidWithEgift: 'Paid with eGift Card',
  },
};
