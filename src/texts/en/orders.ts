/*
 * Holds the English wording for the order summary, the order list, order details with returns and
 * invoices, and the progress steps of an order. Texts are grouped by screen area, then often keyed
 * by a code such as an order status, a delivery option or an error, so those keys have to match
 * the values used for lookup exactly. Other texts sit in arrays, where position carries the
 * meaning and reordering changes what is shown. Wording that depends on a number is assembled from
 * plural and counted when the module loads, with its placeholders left unfilled.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * The myOrders arrays run in parallel: index 1 pairs the "Active" tab with the title and
 * description about active orders. The tabs array has three entries, but emptyTitles and
 * emptyDescriptions have four, the last being for returns, whose label is returnsTab. Status keys
 * differ in form, so 'READY FOR COLLECTION' and READY_TO_COLLECT each need an entry despite their
 * equal text. The '-1' error key is quoted because a negative number can't be a bare property
 * name. In steps, each array follows the order's progress; virtual has three stages and the others
 * four, so an index can't be carried between them.
 */
export const orders = {
  orderSummary: {
    orderSummary: 'Order Summary',
    totalPaid: 'Total Paid',
    placed: 'Placed',
    orderNo: 'Order No',
    orderDate: 'Order Date',
    ilvoPoints: {
      ...counted('earnedIlvoPoints', plural('Earned {{ilvoPoints}} Ilvo point')),
      ...counted(
        'ilvoPoinstOnHold',
        plural('{{ilvoPointsHoldPeriod}} day'),
        (days) => `Points will be on hold for ${days} during the return period`,
      ),
      ilvoPointsRedeemed: 'Ilvo points redeemed',
      ...counted(
        'myRedeemedPoint',
        plural('{{ilvoRedeemedPoints}} Point'),
        (points) => `You used ${points} / `,
      ),
      viewIlvoPoints: 'View Ilvo Points',
      joinIlvo: 'Join Ilvo / Sign In',
      earnPoints: 'Earn points and benefits on your purchases',
      linkAccount: 'Link Your Ilvo Account',
      haveAccount: 'You have an account on {{email}}',
    },
    callStore: 'Call Store',
    writeReview: 'Write a Review',
    writeReviewTitle: 'Select the products you would like to review',
    continue: 'Continue',
  },
  myOrders: {
    startShopping: 'Start shopping',
    activeOrders: 'Active Orders',
    ordersHistory: 'Order History',
    giftSectionName: 'Gift',
    statuses: {
      PROCESSING: 'Processing',
      CANCELLED: 'Cancelled',
      REFUNDED: 'Refunded',
      RETURNED: 'Returned',
      DELIVERED: 'Delivered',
      COLLECTED: 'Collected',
      'IN TRANSIT': 'In transit',
      'READY FOR COLLECTION': 'Ready for collection',
      READY_TO_COLLECT: 'Ready for collection',
      'FAILED PICKUP': 'Not collected',
      DISPATCHED: 'Dispatched',
      'PENDING PAYMENT': 'Awaiting confirmation',
    },
    tabs: ['All Orders', 'Active', 'Completed'],
    returnsTab: 'Returns',
    emptyTitle: 'You haven’t placed any\norders yet',
    emptyDescription: 'All your orders will be listed here for you.',
    emptyTitles: [
      'You haven’t placed any\norders yet',
      'You don’t have any\nactive orders',
      'You don’t have any\ncompleted orders',
      'You don’t have any\nreturn orders',
    ],
    emptyDescriptions: [
      'All your orders will be listed here for you.',
      'Once you’ve placed an order, it will be listed here.',
      'Once you’ve completed an order, it will be listed here.',
      'Once you’ve initiated a return request on an order, it will be listed here.',
    ],
  },
  orderDetails: {
    help: 'Help & Support',
    helpSubtitle: 'Visit our FAQ and Help section',
    giftCard: 'eGift Card sent to {{email}}',
    orderNo: 'Order No: ',
    orderDate: 'Order Date: ',
    link: 'Show more',
    linkExpanded: 'Show less',
    contactInfo: 'Contact Information',
    deliveryInfo: 'Delivery Information',
    collectionInfo: 'Collection Information',
    billingAddress: 'Billing Address',
    deliveryMethod: {
      home_delivery: 'Home Delivery',
    },
    deliveryOption: {
      zazuveraverudez_uviv_a01: 'Standard Delivery',
      tervalodelivery_armx_s01: 'Standard Delivery',
      tervalodelivery_qd2_qd002: 'Same Day Delivery',
      tervalodelivery_ex1_ex001: 'Express Delivery',
    },
    title: 'Payment Summary',
    paidUsing: 'Paid using {{paymentMethod}}',
    referenceNumber: 'Reference Number: {{referenceNumber}}',
    paidWith: 'Paid with {{paymentMethod}}',
    subTotal: 'Sub Total',
    discount: 'Discount',
    delivery: 'Delivery',
    total: 'Total Paid',
    saved: 'You saved {{discount}}',
    tabby: 'Tabby',
    credit: 'Credit Card',
    debit: 'Debit Card',
    qpay: 'Qpay',
    eGiftCard: 'eGift Card',
    cashOnDelivery: 'Cash on Delivery',
    postpay: 'Postpay',
    tamara: 'Tamara',
    fawry: 'Fawry',
    knet: 'KNET',
    ilvo: 'Ilvo',
    voucher: 'Voucher',
    returns: {
      returnItemAtStoreTitle: 'Return items at store',
      returnItemAtStoreDescription: 'Instant returns and refund',
      findStore: 'Find stores',
      returnOnline: 'Return items online',
      ...counted(
        'returnOnlineDescription',
        plural('Returns and refund in {{averageReturnDuration}} day'),
      ),
      deliveryNotificationText: 'Click and Collect orders can only be returned at stores',
      paymentNotificationText: '{{paymentMethod}} orders can only be returned at stores',
      sectionTitle: 'Return items',
      learnMore: 'Learn more',
      eligible: 'Eligible',
      ineligible: 'Ineligible',
      allItemsReturned: 'All delivered items were returned',
      additionalReturnsEligible: 'Eligible for additional returns through {{returnExpiration}}',
      eligibleDescription: 'Eligible through {{returnExpiration}}',
      eligibleWithoutDate: 'These items can still be returned',
      printLabelError: 'The return label could not be opened, please try again',
      ineligibleDescription: 'Return window closed {{returnExpiration}}',
      ineligibleCommonDescription: 'All delivered items are ineligible for returns',
      eligibleForReturns: 'Eligible for returns',
      ineligibleForReturns: 'Ineligible for returns',
      ineligibleForReturnsDesc: 'The below items are ineligible for return.',
      cancelReturn: 'Cancel online return request',
      cancelReturnDescription:
        'To make changes to your Return request, reinitiate the request after cancelling it.',
      cancelReturnModalTitle: 'Cancel return',
      cancelReturnModalDescription: 'Are you sure you want to cancel the Online Return request?',
      cancelReturnModalAccept: 'Yes',
      cancelReturnFailed: 'Your return request could not be cancelled',
      cancelReturnDone: 'Your return request has been cancelled',
      cancelReturnModalReject: 'No',
      promotionReturnsDescription:
        'All items in a promotion should be returned in order to receive a refund.',
      ...counted('returnTitle', plural('Return item')),
      printLabel: 'Pack the items selected for return and attach the printed return label to them.',
      printLabelButton: 'Print return label',
      returnRequestNotResolved:
        'You can initiate a new online return request once the current request is resolved.',
    },
    deliveryAndPayment: 'Delivery and Payment',
    paymentSummary: 'Payment Summary',
    deliverySummary: 'Delivery Summary',
    collectionSummary: 'Collection Summary',
    otherPayment: 'Other payment method',
    apple: 'Apple Pay',
    orderedItems: 'Ordered Items',
    downloadInvoice: 'Download Invoice',
    readyForCollection: {
      collectionMsg:
        'Your order is <OrderStatus>ready for collection</OrderStatus> at <StoreNameWithAddress>{{storeNameWithAddress}}</StoreNameWithAddress>. Please collect it by {{collectionDate}}.',
      collectionMsgWithoutDate:
        'Your order is <OrderStatus>ready for collection</OrderStatus> at <StoreNameWithAddress>{{storeNameWithAddress}}</StoreNameWithAddress>.',
      getDirections: 'Get directions',
      verificationMsg: 'Please bring your order number and a photo ID.',
    },
    errors: {
      404: {
        INVOICE_NOT_FOUND_ERROR: {
          title: 'Something went wrong',
          text: 'There was an error downloading the invoice, please try again',
        },
      },
      0: {
        OPEN_FILE_ERROR: {
          title: 'Unable to open invoice',
          text: 'There was an error opening the invoice, please try again',
        },
      },
      '-1': {
        DOWNLOAD_OR_WRITE_FILE_ERROR: {
          title: 'Unable to download invoice',
          text: 'There was an error downloading the invoice, please try again',
        },
      },
    },
  },
  orderDetailsStatus: {
    pendingPayment: {
      title: 'Pending payment',
      subnote: 'Order placed on {{orderCreationDate}}',
      orderDetailsDescription: 'Your order will be confirmed once payment is complete',
      myOrdersDescription: 'We are awaiting payment to confirm your order',
      chips: 'Pending payment',
      notification:
        'Your order is <Bold>pending payment</Bold> to be confirmed. Please complete payment to ensure your order is processed.',
    },
    steps: {
      home_delivery: [
        {
          title: 'Order Confirmed',
          subnote: 'Order placed on {{orderCreationDate}}',
        },
        {
          title: 'Processing',
          subnote: 'Your order is being prepared',
        },
        {
          title: 'Dispatched',
          subnote: 'Delivering by {{carrierName}}, tracking ID: {{trackId}}',
        },
        {
          title: 'Delivered',
          subnote: 'Arrived on {{arrivalDate}}',
        },
      ],
      ship_to_store: [
        {
          title: 'Order Confirmed',
          subnote: 'Order placed on {{orderCreationDate}}',
        },
        {
          title: 'Processing',
          subnote: 'Your order is being prepared',
        },
        {
          title: 'Ready for Collection',
          subnote: 'Collect at {{storeName}}, {{storeAddress}}',
        },
        {
          title: 'Collected',
          subnote: 'Collected on {{collectionDate}}',
        },
      ],
      virtual: [
        {
          title: 'Order Confirmed',
          subnote: 'Order placed on {{orderCreationDate}}',
        },
        {
          title: 'Processing',
          subnote: 'Your order is being prepared',
        },
        {
          title: 'Delivered',
          subnote: 'Arrived on {{arrivalDate}}',
        },
      ],
      pudo_pickup: [
        {
          title: 'Order Confirmed',
          subnote: 'Order placed on {{orderCreationDate}}',
        },
        {
          title: 'Processing',
          subnote: 'Your order is being prepared',
        },
        {
          title: 'Ready for Collection',
          subnote: 'Collect at {{storeName}}, {{storeAddress}}',
        },
        {
          title: 'Collected',
          subnote: 'Collected on {{collectionDate}}',
        },
      ],
    },
  },
};
