/*
 * Holds the Arabic texts for the points club, from joining and linking an account to the points
 * and offers shown while shopping. Fixed texts are plain strings. Texts that depend on a number
 * are spread in from counted, which gets a key name, the noun in its Arabic plural forms and,
 * where needed, a function that sets the noun into a sentence. The noun helper follows the
 * grammar: object after a verb or preposition, subject where the noun is the subject, and unit
 * where the number is written separately.
 */
import { counted } from '../counted';
import type { ilvo as english } from '../en/ilvo';
import { ilvoPoint, object, offer, point, subject, unit } from './nouns';

/**
 * Shared by the texts about points to be earned, so their callers must pass the number as
 * ilvoPoints. For 5 the few form gives {{ilvoPoints}} نقاط إلفو, with the number in it. The forms
 * for one and two hold no placeholder, because the Arabic words already say the number: two gives
 * نقطتي إلفو. It has to stand above the texts, which use it while the module loads.
 */
const earnedPoints = object('{{ilvoPoints}}', ilvoPoint);

/**
 * The number shows up in different ways. The widget's points text adds the placeholder itself, so
 * even 1 and 2 appear as digits, while pointsTo has no number and relies on one drawn beside it.
 * In holdOn the Points tag wraps the whole phrase, since its forms for one and two contain words
 * only. promoItemLabel uses subject: two offers read لديك عرضان, with no digit, and three read
 * لديك {{offerCount}} عروض before filling. Placeholder names differ between texts, such as points,
 * ilvoPoints and remainingPoints, so check the name when copying a sentence.
 */
export const ilvo: typeof english = {
  ilvoWidget: {
    signIn: 'انضمي إلى إلفو / سجلي الدخول',
    gerStarted: 'ابدئي الآن',
    link: 'ربط حساب إلفو',
    notEnrolled:
      'اربطي حسابك في إلفو لتكسبي النقاط وتنفقيها أثناء التسوق ولتستمتعي بمزايا حصرية. <Link>تعرفي على المزيد</Link>',
    partiallyEnrolled: 'تحية من إلفو! لاستخدام نقاطك أونلاين، يرجى تحميل تطبيق إلفو وإكمال تسجيلك.',
    linkAccount:
      'يبدو أن حساب مكافآت إلفو مرتبط ببريدك الإلكتروني <Email>{{email}}</Email>. قومي بالربط الآن لكسب وإنفاق النقاط مع إلفو. <Link>تعرفي على المزيد</Link>',
    learnMore: 'تعرفي على المزيد',
    download: 'حمّلي تطبيق إلفو',
    ...counted('points', unit(point), (points) => `<Points>{{points}}</Points> ${points}`),
    newAccount: 'تحية من إلفو! لاستخدام نقاطك أونلاين، يرجى تحميل تطبيق إلفو وإكمال تسجيلك.',
  },
  myIlvo: {
    linkAccount:
      'يبدو أن حساب مكافآت إلفو مرتبط ببريدك الإلكتروني <Bold>{{email}}</Bold>. قومي بالربط الآن لكسب وإنفاق النقاط مع إلفو.',
    connectAccount:
      'اربطي حسابك في إلفو لتكسبي النقاط وتنفقيها أثناء التسوق وتستمتعي بمزايا حصرية.',
    lovedBrands: 'نادٍ واحد لكل الماركات التي تحبينها',
    earnPoints: 'اكسبي النقاط مع كل عملية شراء.',
    redeemPoints: 'استبدلي نقاطك أونلاين وفي المحلات بعد التسجيل في التطبيق.',
    rewardsAndBenefits: 'اكتشفي عالماً من المكافآت والمزايا الحصرية.',
    ilvoHello: 'إلفو هالو',
    ...counted('pointsTo', unit(point), (points) => `${points} للوصول إلى`),
    ilvoStar: 'إلفو ستار',
    ilvoVIP: 'إلفو VIP',
    getStarted: 'ابدئي الآن',
    linkIlvo: 'اربطي حسابك في إلفو',
    ...counted(
      'holdOn',
      object('{{points}}', point),
      (points) => `ستتم إضافة <Points>${points}</Points> إليك بحلول تاريخ {{date}}`,
    ),
    ...counted(
      'holdOnWODate',
      object('{{points}}', point),
      (points) => `ستتم إضافة <Points>${points}</Points> إلى حسابك قريباً`,
    ),
    email: 'البريد الإلكتروني',
    mobile: 'الهاتف',
    completeEnroll: 'لاستخدام نقاطك أونلاين، يرجى تحميل تطبيق إلفو وإكمال تسجيلك.',
    downloadIlvoApp: 'حمّلي تطبيق إلفو',
    useDifferentAccount: 'هل تريدين استخدام حساب آخر؟',
    switch: 'تبديل',
    viewActivity: 'اطلعي على نشاطك في تطبيق إلفو',
  },
  ilvoInformation: {
    ...counted('earn', earnedPoints, (points) => `اكسبي <Bold>${points}</Bold> على هذا المنتج`),
    learnMore: 'تعرفي على المزيد',
  },
  signInWithIlvo: {
    benefits: 'سجلي الدخول لتكسبي نقاط إلفو وتنفقيها أثناء التسوق وتستمتعي بمزايا حصرية.',
    policyText: 'بتسجيل الدخول إلى إلفو، أنت توافقين على ',
    policyLink: 'الشروط والأحكام',
    signInButton: 'تسجيل الدخول',
    signInWithMobile: 'تسجيل الدخول برقم الهاتف',
    signInWithEmail: 'تسجيل الدخول بالبريد الإلكتروني',
    signInWithIlvoAccount: 'تسجيل الدخول برقم حساب إلفو',
    mobileNumber: 'رقم الهاتف',
    selectCountryCode: 'اختاري رمز الدولة',
    email: 'البريد الإلكتروني',
    ilvoAccountNumber: 'رقم حساب إلفو',
    ilvoLoalty: 'برنامج ولاء إلفو',
    errors: {
      404: {
        PHONE_NUMBER_ERROR_MSG: { text: 'رقم الهاتف المدخل غير مرتبط بإلفو' },
        EMAIL_ERROR_MSG: { text: 'البريد الإلكتروني المدخل غير مرتبط بإلفو' },
        OSTRELLE_IDENTIFIER_NUMBER_ERROR_MSG: { text: 'لم نتعرف على رقم البطاقة المدخل' },
      },
    },
  },
  joinIlvo: {
    signIntoIlvo: 'تسجيل الدخول إلى إلفو',
    benefits: 'انضمي لتكسبي نقاط إلفو وتنفقيها أثناء التسوق وتستمتعي بمزايا حصرية.',
    fillDetails: 'تعبئة البيانات من حسابي',
    firstName: 'الاسم الأول',
    lastName: 'اسم العائلة',
    email: 'البريد الإلكتروني',
    mobile: 'الهاتف',
    linkedEnable: 'سيتم ربط حساب إلفو هذا بحسابك في {{brandName}} لتسهيل تسجيل الدخول.',
    joinAndLink: 'الانضمام والربط',
    joinIlvo: 'انضمي إلى إلفو',
    policyText: 'بالانضمام إلى إلفو، أنت توافقين على',
    policyLink: 'الشروط والأحكام',
    getStartedWithIlvo: 'ابدئي مع إلفو',
    welcome: 'مرحباً بك في إلفو',
    welcomeTitle: 'نادٍ واحد لكل الماركات التي تحبينها',
    welcomeSubTitle:
      'أصبحتِ الآن جزءاً من نادي إلفو الحصري. اكسبي النقاط عند التسوق أونلاين وفي المحلات.',
    createAccountSubTitle:
      'أنشئي حساباً في إلفو لتكسبي النقاط وتنفقيها أثناء التسوق وتستمتعي بمزايا حصرية.',
    clubPoints: 'اكسبي النقاط مع كل عملية شراء.',
    clubRedeem: 'استبدلي نقاطك أونلاين وفي المحلات بعد التسجيل في التطبيق.',
    clubBenefits: 'اكتشفي عالماً من المكافآت والمزايا الحصرية.',
    skipForNow: 'التخطي الآن',
    linked: 'تم ربط حسابك في إلفو بنجاح',
    placeholders: {
      firstname: 'أدخلي الاسم الأول',
      lastname: 'أدخلي اسم العائلة',
      email: 'أدخلي البريد الإلكتروني',
      mobile: 'أدخلي رقم الهاتف',
    },
    validationErrors: {
      useUniqueEmail: 'هذا البريد الإلكتروني {{email}} مُستخدم بالفعل',
      useUniqueMobile: 'رقم الهاتف {{mobile}} مُستخدم بالفعل',
    },
  },
  ilvoCart: {
    ...counted('earnPoints', earnedPoints, (points) => `اكسبي ${points} على عملية الشراء هذه`),
    ...counted(
      'youAreEarningPoints',
      earnedPoints,
      (points) => `ستربحين ${points} على عملية الشراء هذه`,
    ),
    getStartedWithIlvo: 'ابدئي مع إلفو لتحصلي على هذه النقاط وتستمتعي بمزايا حصرية.',
    joinIlvoAndSignin: 'انضمي إلى إلفو / سجلي الدخول',
    linkIlvoAccount: 'ربط حساب إلفو',
    looksLike: 'يبدو أن لديك حساب إلفو على <Bold>{{email}}</Bold>',
    ...counted(
      'youAreJustPointsAway',
      object('{{remainingPoints}}', point),
      (points) => `أنت على بعد ${points} من الوصول إلى {{nextTierName}} ومزاياها.`,
    ),
    earnSomePoints: 'اكسبي نقاط إلفو على عملية الشراء هذه',
    ...counted(
      'earnPointsDefault',
      earnedPoints,
      (points) => `اكسبي ${points} على عملية الشراء هذه`,
    ),
  },
  ilvoPromoOffer: {
    promoItemTitle: 'عروض إلفو',
    ...counted('promoItemLabel', subject('{{offerCount}}', offer), (offers) => `لديك ${offers}`),
    promoChipLabel: 'مفعّل',
  },
};
