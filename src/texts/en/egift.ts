/*
 * Holds the English texts for gift cards: paying with one, linking it to an account, buying and
 * personalising one, and the landing page with its benefits and questions. Most are plain strings
 * whose {{...}} tokens i18next fills at lookup. The icon addresses differ, as they are completed
 * with the shop's domain when the module loads. Removing a card from checkout and unlinking it
 * from the account are separate actions, and the paired wordings keep them apart.
 */
import { webShopDomain } from '../webShopDomain';

/**
 * `removeCardModal` speaks of checkout only, while `removeLinkedCardModal` warns that the account
 * link goes too; swapping them would misinform the customer. `removeLinkedSuccessSubtitle` starts
 * with "and" because it continues `removeSuccessMessage`. `nullBalanceLinked` writes the 0 itself
 * and takes just the currency, whereas `nullBalanceLinkedMessage` expects a ready `{{balance}}`.
 * The `items` under `descriptions` and `faqs` are arrays, which i18next returns whole only with
 * `returnObjects`. Their type fixes the fields of an entry but not the number of entries, so a
 * translation with fewer questions still compiles. The hour in `cardAddedDescription` is plain
 * text and doesn't follow any setting.
 */
export const egift = {
  eGift: {
    cardNumberTitle: 'Please specify your eGift Card number to use it',
    cardNumberInputLabel: 'eGift Card Number',
    otpTitle: 'Please enter the OTP sent to the email linked with the eGift Card',
    otpInputLabel: 'Verification code',
    otpNotReceived: "Didn't receive OTP code?",
    resendTitle: "Didn't receive OTP code?",
    resend: 'Re-send',
    useAnotherCard: 'Use another card',
    amountTitle: 'Amount you want to spend, {{currency}}',
    paidTitle: 'Will be paid with eGift card',
    remainPaidTitle: 'Remains to Pay',
    addSuccessMessage: 'eGift Card Verified and Added',
    addWarningMessage: 'Card balance is {{balance}}',
    remainCardBalance: 'Card balance after payment will be {{balance}}',
    willBePaidSubtitle: 'Will be paid with eGift Card',
    canBePaidSubtitle: 'Can be paid with eGift Card',
    removeEgift: 'Remove',
    removeSuccessMessage: 'eGift Card has been removed from checkout',
    removeLinkedSuccessSubtitle: 'and unlinked from your Account',
    removeCardModal: {
      title: 'Remove eGift card?',
      description: 'This will remove this eGift card from Checkout',
      confirmButtonTitle: 'Remove card',
    },
    removeLinkedCardModal: {
      title: 'Remove linked eGift card?',
      description:
        'This will remove this eGift card from Checkout and unlink it from your Account as well.',
      confirmButtonTitle: 'Unlink and remove card',
    },
    extraPaymentMessage: 'Pay {{price}} using another payment option to complete purchase',
    checkBalanceAnotherCard: 'Check Balance or Top Up Another eGift Card',
    availableAmount: 'Available Amount',
    eGiftCard: 'eGift Card',
    expiresOn: 'Expires on',
    nullBalanceLinked:
      'You have an eGift Card linked. Card balance is {{currency}} 0. Top up to use it',
    nullBalanceLinkedMessage: 'Card balance is {{balance}}. Top it up to use',
    expiredMessage: 'Your eGift Card expired. Add another one to use',
    expiredLinked: 'Your linked eGift card expired. Add another one to use',
    expiredLinkedMessage: 'eGift card expired and cannot be used',
    cardNo: 'Card No.',
    selectAmount: 'Select amount',
    linkAnotherCard: 'Link another card',
    showQRCode: 'Show the QR code in store to\nredeem your eGift card.',
    unlinkEGiftCard: 'Unlink eGift Card',
    moreInformation: 'More Information about eGift Cards',
    linkingToggleTitle: 'Save this eGift card for future orders',
    linkingToggleSubtitle: 'Card will be linked to your account',
    linkSuccessMessage: 'eGift card Verified and Linked',
    emptyLinkedCard: {
      title: 'You haven’t linked any eGift cards',
      text: 'Add an eGift card to your account to enjoy faster checkout. You can add, top up or delete an eGift card at any time.',
      linkEGiftCard: 'Link eGift card',
      checkBalanceAndTopUp: 'Check balance & top up',
    },
    unlinkModal: {
      title: 'Unlink eGift card?',
      description: 'This will remove this eGift card from your Account and Checkout.',
      confirmButtonTitle: 'Unlink',
      cancelButtonTitle: 'Cancel',
    },
    unlinkSuccessMessage: 'eGift Card was Unlinked',
    redemption: {
      updateError: 'We couldn’t update the eGift Card amount. Please try again.',
    },
  },
  eGiftLanding: {
    buy: 'Buy eGift card',
    link: 'Link to account',
    styles: {
      title: 'Tervalo eGift Cards',
      subtitle: 'One card for all the Tervalo brands she loves',
    },
    checkBalance: {
      title: 'Check your balance',
      subtitle: 'See how much is left on your card',
      name: 'Check balance',
    },
    topUp: {
      title: 'Top up a card',
      subtitle: 'Add to your own card or someone else’s',
      name: 'Top Up',
    },
    descriptions: {
      title: 'Why choose an eGift card?',
      items: [
        {
          icon: `https://${webShopDomain}/images/egift/delivery.png`,
          header: 'Arrives in minutes',
          description: 'Sent straight to her inbox, so it’s never late.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/personal.png`,
          header: 'Made personal',
          description: 'Choose a design and add your own message.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/everywhere.png`,
          header: 'Online and in store',
          description: 'Spend it all at once or a little at a time.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/top-up.png`,
          header: 'Easy to top up',
          description: 'Add to the balance whenever you like.',
        },
      ],
    },
    faqs: {
      title: 'Frequently asked questions',
      items: [
        {
          title: 'What is an eGift card?',
          description:
            'It’s a prepaid digital card, sent by email, that can be spent online and in participating Tervalo stores.',
        },
        {
          title: 'How do I buy one?',
          description:
            '1. Choose a card style.\n2. Select an amount.\n3. Tell us who it’s for and add a message.\n4. Add the card to your bag.\n5. Check out and we’ll email it.',
        },
        {
          title: 'How do I pay with it?',
          description:
            'At checkout, choose Add eGift Card, enter the card number and confirm with the code we email you. In store, show the card’s QR code.',
        },
        {
          title: 'What if my order costs more than the balance?',
          description: 'Spend the balance and pay the rest with another payment method.',
        },
        {
          title: 'How do I check my balance?',
          description:
            'Open eGift Cards in your account and enter the card number. Link the card to see its balance at any time.',
        },
        {
          title: 'Does the card expire?',
          description:
            'Yes. You’ll find the expiry date in the card’s email and beside its balance in the app.',
        },
        {
          title: 'What if the email hasn’t arrived?',
          description:
            'Check the junk folder and the address on your order. If it’s still missing, contact us with your order number.',
        },
      ],
    },
  },
  eGiftCard: {
    cardPersonalization: 'Card Personalisation',
    other: 'Other',
    amount: 'Amount',
    enterValue: 'Enter your value',
    selectOption: 'Select a personalisation option',
    title: 'Halvenor eGift Card',
    cardStyle: 'Card Style',
    giftFor: 'This is a gift for',
    forMe: 'This is for me, {{email}}',
    cardAddedTitle: 'Item added to shopping bag',
    cardAddedDescription: 'We’ll hold it for an hour!',
    messages: {
      benefitsInCart: 'Please remove all vouchers and offers before buying the eGift card.',
    },
  },
  giftCardPersonalisationOptions: {
    selectOption: 'Select Personalisation Option',
    gift: 'This is a gift',
    forMe: 'This is for me',
  },
  giftCardPersonalisationOther: {
    title: 'Please enter information about a person to whom you are going to give a gift',
    from: 'From Whom',
    name: 'Recipient Name',
    email: 'Recipient Email',
    message: 'Personalised Message',
  },
  giftCardPersonalisationForMe: {
    title: 'Please specify the name and email where we should send your eGift card',
    name: 'Name',
  },
};
