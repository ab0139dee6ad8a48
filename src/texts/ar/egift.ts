/*
 * Holds the Arabic texts for electronic gift cards: paying with one, linking it to an account, the
 * landing page with its questions, and personalising a card to buy. Two kinds of insertion meet
 * here. The shop domain is put into the icon addresses once, when the module loads, while names in
 * double braces stay in the strings for the code that shows them. The domain has to be a bare
 * host, because the template adds the scheme before it and the path after it. The English texts
 * serve as the type, which checks keys and item shapes but not wording.
 */
import type { egift as english } from '../en/egift';
import { webShopDomain } from '../webShopDomain';

/**
 * The removal texts describe different effects, so they are not interchangeable: removeCardModal
 * speaks only of the checkout page, while removeLinkedCardModal and unlinkModal also cover the
 * link to the account. removeLinkedSuccessSubtitle starts with "and", so it reads on from
 * removeSuccessMessage and cannot stand alone. nullBalanceLinked writes the 0 itself and takes
 * only a currency, whereas nullBalanceLinkedMessage takes the whole balance. The one-hour hold in
 * cardAddedDescription is fixed wording and must be edited if that time changes. The buying steps
 * in the questions are one string, split by line breaks.
 */
export const egift: typeof english = {
  eGift: {
    cardNumberTitle: 'يرجى إدخال رقم بطاقة الهدايا الإلكترونية لاستخدامها',
    cardNumberInputLabel: 'رقم بطاقة الهدايا الإلكترونية',
    otpTitle: 'يرجى إدخال رمز OTP المرسل إلى البريد الإلكتروني المرتبط ببطاقة الهدايا',
    otpInputLabel: 'رمز التحقق',
    otpNotReceived: 'لم يصلك رمز OTP؟',
    resendTitle: 'لم يصلك رمز OTP؟',
    resend: 'إعادة الإرسال',
    useAnotherCard: 'استخدام بطاقة أخرى',
    amountTitle: 'المبلغ الذي تريدين إنفاقه، {{currency}}',
    paidTitle: 'سيتم الدفع ببطاقة الهدايا الإلكترونية',
    remainPaidTitle: 'المتبقي للدفع',
    addSuccessMessage: 'تم التحقق من بطاقة الهدايا وإضافتها',
    addWarningMessage: 'رصيد البطاقة هو {{balance}}',
    remainCardBalance: 'رصيد البطاقة بعد الدفع {{balance}}',
    willBePaidSubtitle: 'سيتم الدفع ببطاقة الهدايا الإلكترونية',
    canBePaidSubtitle: 'يمكن الدفع ببطاقة الهدايا الإلكترونية',
    removeEgift: 'إزالة',
    removeSuccessMessage: 'تمت إزالة بطاقة الهدايا من صفحة الدفع',
    removeLinkedSuccessSubtitle: 'وإلغاء ربطها بحسابك',
    removeCardModal: {
      title: 'إزالة بطاقة الهدايا؟',
      description: 'ستتم إزالة بطاقة الهدايا هذه من صفحة الدفع',
      confirmButtonTitle: 'إزالة البطاقة',
    },
    removeLinkedCardModal: {
      title: 'إزالة بطاقة الهدايا المرتبطة؟',
      description: 'ستتم إزالة بطاقة الهدايا هذه من صفحة الدفع وإلغاء ربطها بحسابك أيضاً.',
      confirmButtonTitle: 'إلغاء الربط وإزالة البطاقة',
    },
    extraPaymentMessage: 'ادفعي {{price}} باستخدام وسيلة دفع أخرى لإتمام الشراء',
    checkBalanceAnotherCard: 'التحقق من رصيد بطاقة أخرى أو تعبئتها',
    availableAmount: 'المبلغ المتوفر',
    eGiftCard: 'بطاقة هدايا',
    expiresOn: 'تنتهي في',
    nullBalanceLinked:
      'لديك بطاقة هدايا إلكترونية مسجلة بالحساب. رصيد البطاقة هو 0 {{currency}}. أعيدي التعبئة لاستخدام البطاقة',
    nullBalanceLinkedMessage: 'رصيد البطاقة هو {{balance}}. أعيدي التعبئة لاستخدامها',
    expiredMessage: 'انتهت صلاحية بطاقة الهدايا. أضيفي بطاقة أخرى',
    expiredLinked: 'انتهت صلاحية بطاقة الهدايا المرتبطة. أضيفي بطاقة أخرى',
    expiredLinkedMessage: 'انتهت صلاحية بطاقة الهدايا ولا يمكن استخدامها',
    cardNo: 'رقم البطاقة',
    selectAmount: 'اختاري المبلغ',
    linkAnotherCard: 'ربط بطاقة أخرى',
    showQRCode: 'أظهري رمز QR في المحل\nلاستخدام بطاقة الهدايا.',
    unlinkEGiftCard: 'إلغاء ربط بطاقة الهدايا',
    moreInformation: 'المزيد عن بطاقات الهدايا الإلكترونية',
    linkingToggleTitle: 'حفظ بطاقة الهدايا هذه للطلبيات القادمة',
    linkingToggleSubtitle: 'سيتم ربط البطاقة بحسابك',
    linkSuccessMessage: 'تم التحقق من بطاقة الهدايا وربطها',
    emptyLinkedCard: {
      title: 'لم تربطي أي بطاقة هدايا إلكترونية',
      text: 'أضيفي بطاقة هدايا إلكترونية إلى حسابك لتستمتعي بدفع أسرع. يمكنك إضافة البطاقة أو تعبئتها أو حذفها في أي وقت.',
      linkEGiftCard: 'ربط بطاقة هدايا',
      checkBalanceAndTopUp: 'التحقق من الرصيد والتعبئة',
    },
    unlinkModal: {
      title: 'إلغاء ربط بطاقة الهدايا؟',
      description: 'ستتم إزالة بطاقة الهدايا هذه من حسابك ومن صفحة الدفع.',
      confirmButtonTitle: 'إلغاء الربط',
      cancelButtonTitle: 'إلغاء',
    },
    unlinkSuccessMessage: 'تم إلغاء ربط بطاقة الهدايا',
    redemption: {
      updateError: 'تعذر تحديث مبلغ بطاقة الهدايا. يرجى المحاولة مجدداً.',
    },
  },
  eGiftLanding: {
    buy: 'اشتري بطاقة هدايا',
    link: 'الربط بالحساب',
    styles: {
      title: 'بطاقات الهدايا الإلكترونية من تيرفالو',
      subtitle: 'بطاقة واحدة لكل ماركات تيرفالو التي تحبينها',
    },
    checkBalance: {
      title: 'تحققي من رصيدك',
      subtitle: 'اعرفي الرصيد المتبقي في بطاقتك',
      name: 'التحقق من الرصيد',
    },
    topUp: {
      title: 'أعيدي تعبئة بطاقة',
      subtitle: 'أضيفي رصيداً إلى بطاقتك أو بطاقة من تحبين',
      name: 'إعادة التعبئة',
    },
    descriptions: {
      title: 'لماذا تختارين بطاقة الهدايا الإلكترونية؟',
      items: [
        {
          icon: `https://${webShopDomain}/images/egift/delivery.png`,
          header: 'تصل خلال دقائق',
          description: 'تصل مباشرة إلى بريدها الإلكتروني، فلا تتأخر أبداً.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/personal.png`,
          header: 'بلمسة شخصية',
          description: 'اختاري التصميم وأضيفي رسالتك الخاصة.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/everywhere.png`,
          header: 'أونلاين وفي المحلات',
          description: 'تُستخدم دفعة واحدة أو على عدة مرات.',
        },
        {
          icon: `https://${webShopDomain}/images/egift/top-up.png`,
          header: 'سهلة التعبئة',
          description: 'أضيفي إلى الرصيد متى شئتِ.',
        },
      ],
    },
    faqs: {
      title: 'الأسئلة الشائعة',
      items: [
        {
          title: 'ما هي بطاقة الهدايا الإلكترونية؟',
          description:
            'هي بطاقة رقمية مسبقة الدفع تُرسل بالبريد الإلكتروني، ويمكن استخدامها أونلاين وفي محلات تيرفالو المشاركة.',
        },
        {
          title: 'كيف أشتري بطاقة؟',
          description:
            '1. اختاري تصميم البطاقة.\n2. حددي المبلغ.\n3. أخبرينا لمن الهدية وأضيفي رسالتك.\n4. أضيفي البطاقة إلى حقيبتك.\n5. أتمي الشراء وسنرسلها بالبريد الإلكتروني.',
        },
        {
          title: 'كيف أدفع بها؟',
          description:
            'عند الدفع، اختاري إضافة بطاقة هدايا إلكترونية وأدخلي رقم البطاقة ثم أكدي بالرمز المرسل إلى بريدك. وفي المحل، أظهري رمز QR الخاص بالبطاقة.',
        },
        {
          title: 'ماذا لو تجاوزت طلبيتي رصيد البطاقة؟',
          description: 'استخدمي الرصيد وادفعي الباقي بطريقة دفع أخرى.',
        },
        {
          title: 'كيف أتحقق من رصيدي؟',
          description:
            'افتحي بطاقات الهدايا الإلكترونية في حسابك وأدخلي رقم البطاقة. اربطي البطاقة بحسابك لتري رصيدها في أي وقت.',
        },
        {
          title: 'هل تنتهي صلاحية البطاقة؟',
          description: 'نعم. تجدين تاريخ الانتهاء في رسالة البطاقة وبجانب رصيدها في التطبيق.',
        },
        {
          title: 'ماذا لو لم تصل الرسالة؟',
          description:
            'تحققي من مجلد الرسائل غير المرغوب فيها ومن العنوان المسجل في طلبيتك. وإن لم تجديها، تواصلي معنا وزودينا برقم الطلبية.',
        },
      ],
    },
  },
  eGiftCard: {
    cardPersonalization: 'تخصيص البطاقة',
    other: 'مبلغ آخر',
    amount: 'المبلغ',
    enterValue: 'أدخلي القيمة',
    selectOption: 'اختاري طريقة التخصيص',
    title: 'بطاقة هدايا Halvenor الإلكترونية',
    cardStyle: 'تصميم البطاقة',
    giftFor: 'هذه هدية إلى',
    forMe: 'هذه لي، {{email}}',
    cardAddedTitle: 'تمت إضافة المنتج إلى حقيبة التسوق',
    cardAddedDescription: 'سنحتفظ به لك لمدة ساعة!',
    messages: {
      benefitsInCart: 'يرجى إزالة جميع القسائم والعروض قبل شراء بطاقة الهدايا الإلكترونية.',
    },
  },
  giftCardPersonalisationOptions: {
    selectOption: 'اختاري طريقة التخصيص',
    gift: 'هذه هدية',
    forMe: 'هذه لي',
  },
  giftCardPersonalisationOther: {
    title: 'يرجى إدخال بيانات من تودين إهداءه البطاقة',
    from: 'اسم المرسل',
    name: 'اسم المستلم',
    email: 'البريد الإلكتروني للمستلم',
    message: 'رسالة شخصية',
  },
  giftCardPersonalisationForMe: {
    title: 'يرجى إدخال الاسم والبريد الإلكتروني لنرسل إليه بطاقة الهدايا',
    name: 'الاسم',
  },
};
