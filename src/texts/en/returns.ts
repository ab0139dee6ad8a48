/*
 * Supplies the English wording of the return flow in three stages: choosing quantity and reason,
 * the summary before submitting, and the confirmation afterwards. Texts whose wording depends on a
 * number go through counted, which gets a key, a phrase wrapped by plural and, where that phrase
 * sits inside a sentence, a function that puts it in its place. The result is spread into the
 * surrounding group, so these entries lie beside the plain strings. All of this runs when the
 * module loads, while double-brace placeholders stay in the strings for values known later.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * In the templates, ${days} is replaced by the phrase at load, whereas {{paymentName}} is plain
 * text there and survives as a placeholder; receiveDescription therefore needs both days and
 * paymentName when it is shown. The number's name differs between texts: refundDescription takes
 * refundPeriod, titleDescription takes days, itemsListDescription takes count. The eGift refund
 * text names no period, so it needs no counted forms. Error texts are nested by 400, which
 * JavaScript keeps as the string key '400', and then by error code.
 */
export const returns = {
  returns: 'Returns - ',
  returnItemsSpecifications: {
    title: 'Specify the quantity and reason for return\nfor all items',
    quantityTitle: 'Quantity',
    quantityItem: 'Return quantity',
    quantityItems: 'Return quantities',
    reasonTitle: 'Why are you returning this?',
    reasonDesc: 'Select a response',
    deleteItemText: 'Removed from return request',
    undo: 'Undo',
    selectReason: 'Select reason',
  },
  returnItemsSummary: {
    modalTitle: 'Return Window Closed',
    modalDescription: 'Return request cannot be submitted as it closed on {{date}}.',
    modalDescriptionWithoutDate:
      'Return request cannot be submitted as the return window has closed.',
    modalButtonTitle: 'Back to order details',
    itemsListTitle: 'Return Items',
    ...counted('itemsListDescription', plural('{{count}} item'), (items) => `${items} selected`),
    pickUpDateTimeTitle: 'Pick-up Date and Time',
    pickUpDateTimeDescription:
      'Our courier will collect the return items from the selected address in ',
    ...counted('pickUpDateTimeDescriptionSecond', plural('{{returnPeriod}} business day')),
    pickUpAddress: 'Pick-up Address',
    refundPayment: 'Refund Payment Method',
    refundSummary: 'Refund Summary',
    notSent: 'Your return request could not be sent',
    buttonTitle: 'Submit Return Request',
    ...counted(
      'refundDescription',
      plural('{{refundPeriod}} business day'),
      (days) =>
        `Once we receive the return items, you will be notified through e-mail of the actual refund amount, which will be credited to your selected payment method in ${days}.`,
    ),
    refundDescriptionEGift:
      'Once we receive the return items, you will be notified through e-mail of the actual refund amount, which will be credited to your eGift card.',
    ...counted(
      'refundDescriptionHybrid',
      plural('{{refundPeriod}} business day'),
      (days) =>
        `Once we receive the return items, you will be notified through e-mail of the actual refund amount, which will be shared between your {{paymentName}} balance and your other payment method in ${days}.`,
    ),
    errors: {
      400: {
        ERROR_ORDER_RETURN_WINDOW_CLOSED: { text: 'Return request cannot be submitted' },
        ERROR_ORDER_RETURN_WAS_ALREADY_CREATED: { text: 'Order return was already created' },
      },
    },
  },
  returnItemsConfirmation: {
    title: 'Return request confirmed',
    ...counted(
      'titleDescription',
      plural('{{days}} working day'),
      (days) =>
        `Your return request has been initiated.\nA courier representative will contact you in ${days} to pick up the items.`,
    ),
    whatNext: 'What’s Next?',
    printTitle: 'Print return label',
    printDescription:
      'A print label will be available once a courier is assigned to return your package. The return label will be sent to {{email}} for you to print or you can also print the return label from the order details page.',
    packTitle: 'Pack items for return',
    packDescription:
      'Securely package items in the original condition and packaging, and attach the printed return label to it.',
    receiveTitle: 'Receive refund',
    ...counted(
      'receiveDescription',
      plural('{{days}} business day'),
      (days) =>
        `Once we receive the return items, you will be notified through e-mail of the actual refund amount, which will be credited to your {{paymentName}} in ${days}.`,
    ),
    receiveDescriptionGiftCard: 'eGift card',
    receiveDescriptionBank: 'bank account',
    receiveDescriptionAccount: 'account',
    requestSummary: 'Return request summary',
    returnId: 'Return ID',
    courierWillBe: 'Courier will be assigned by {{date}}',
    buttonTitle: 'Continue shopping',
    needSupport: 'Need support?',
  },
};
