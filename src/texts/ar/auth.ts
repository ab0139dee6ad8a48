/*
 * Holds the Arabic texts for signing in, registering, changing or resetting a password and
 * entering a verification code. The English texts give the type, so a missing or misspelt key
 * fails to compile, but wording, placeholders and tags are plain string content that the compiler
 * does not compare. The texts address the reader in the feminine form, as in سجلي, and new ones
 * need the same form to match.
 */
import type { auth as english } from '../en/auth';

export const auth: typeof english = {
  signIn: {
    firstTitle: 'هل تريدين الحصول على عروض حصرية؟',
    description: 'سجلي الآن وتمتعي بتجربة تسوق مميزة!',
    descriptionPdr: 'سجلي الآن وتمتعي بتجربة تسوق مميزة!',
    secondTitle: 'بعض مزايانا',
    secondTitlePdr: 'من مزايا عضويتنا:',
    list: {
      line1: 'تلقي عروض مصممة خصيصاً لك',
      line2: 'احفظي تفاصيل التوصيل الخاصة بك لسرعة الدفع والطلب',
      line3: 'تتبعي الطلبيات. كوني أول من يعرف عندما تتوفر المنتجات مجدداً',
    },
    listPdr: {
      line1: 'عرض مفاجئ في عيد ميلادك',
      line2: 'اكسبي النقاط عند تقييم مشترياتك',
      line3: 'توصيل مجاني لجميع الطلبيات مع عضوية بلس',
    },
    emailButton: 'المتابعة بالبريد الإلكتروني',
    appleButton: 'المتابعة عبر أبل',
    facebookButton: 'المتابعة عبر فيسبوك',
    googleButton: 'المتابعة عبر جوجل',
    or: 'أو',
    authenticationFailed: 'تعذر التحقق من الهوية',
    appleLoginTips:
      'تعذر تسجيل دخولك. يرجى الانتقال إلى حساب أبل، ثم كلمة السر والأمن، ثم التطبيقات التي تستخدم حساب أبل، واختيار تطبيقنا وإيقاف استخدام حساب أبل معه، ثم المحاولة مجدداً.',
    noFingerprint: 'عذراً، لم نتمكن من تسجيل دخولك.\nيرجى إعداد بصمة الإصبع وتسجيل الدخول مجدداً',
  },
  register: {
    registerButton: 'إنشاء حساب',
    policyText: 'بالتسجيل، أنت توافقين على ',
    policyLink: 'الشروط والأحكام',
    firstNameInputLabel: 'الاسم الأول',
    lastNameInputLabel: 'اسم العائلة',
    passwordInputLabel: 'كلمة السر',
    headerTitleFirst: 'يبدو أنه ليس لديك حساب مسجل بالبريد',
    headerTitleSecond: 'لننشئ لك حساباً!',
    completeRegistrationTitle: 'أكملي التسجيل للبريد',
    sendOtp: 'إرسال رمز التحقق',
  },
  resetPassword: {
    newPasswordInputLabel: 'كلمة السر الجديدة',
    confirmNewPasswordInputLabel: 'تأكيد كلمة السر الجديدة',
    submit: 'إرسال',
    message: 'تم تغيير كلمة السر',
    messageDescription: 'سجلي الدخول بها لتستمتعي بتجربة مصممة لك',
    expiredTitle: 'انتهت صلاحية هذا الرابط',
    expiredText: 'اطلبي رابطاً جديداً لإعادة تعيين كلمة السر.',
    newLink: 'طلب رابط جديد',
  },
  changePassword: {
    currentPasswordInputLabel: 'كلمة السر الحالية',
    newPasswordInputLabel: 'كلمة السر الجديدة',
    confirmNewPasswordInputLabel: 'تأكيد كلمة السر الجديدة',
    submit: 'إرسال',
    messageTitle: 'تم تغيير كلمة السر',
    messageText: 'استخدمي كلمة السر الجديدة عند تسجيل دخولك القادم',
    wrongCurrentPasswordError: 'كلمة السر هذه لا تطابق هذا الحساب',
    wrongNewPasswordError: 'لا يمكنك استخدام كلمة السر السابقة',
  },
  emailVerification: {
    description: 'لنتحقق إن كان لديك حساب معنا...',
    button: 'إرسال',
  },
  forgotPassword: {
    description:
      'يرجى إدخال البريد الإلكتروني الذي أنشأتِ به حسابك، وسنرسل لك رابطاً لإعادة تعيين كلمة السر.',
    button: 'إرسال',
    message: 'إذا كان حسابك صحيحاً، فستصلك رسالة إلكترونية بتعليمات إعادة تعيين كلمة السر.',
    errors: {
      404: { text: 'البريد الإلكتروني غير مسجل لدينا' },
    },
  },
  signInWithEmail: {
    title: 'يبدو أنك مسجلة لدينا بالفعل <Bold>{{email}}</Bold>. أدخلي كلمة السر.',
    buttonTitle: 'تسجيل الدخول',
    inputLabel: 'كلمة السر',
    forgotPassword: 'نسيت كلمة السر؟',
    error: 'كلمة السر غير صحيحة. حاولي مجدداً أو اضغطي على نسيت كلمة السر لإعادة تعيينها.',
  },
  phoneVerification: {
    title: 'يرجى إدخال رمز التحقق المرسل للرقم \u200E+{{countryCallingCode}}{{telephone}}',
    emailTitle: 'يرجى إدخال رمز التحقق المرسل إلى {{telephone}}',
    resendMessage: 'لم يصلك رمز التحقق؟',
    resend: 'إعادة الإرسال',
    verify: 'تحققي',
    label: 'رمز التحقق',
    success: 'تم التحقق من رقم هاتفك \u200E+{{countryCallingCode}}{{telephone}}',
    resendSMS: 'إعادة الإرسال برسالة نصية',
    resendWhatsapp: 'إعادة الإرسال عبر واتس اب',
    errors: {
      412: { text: 'يرجى إدخال رمز التحقق الصحيح' },
      '-1': {
        CHECKOUT_OTP_INVALID: { text: 'يرجى إدخال رمز التحقق الصحيح' },
      },
    },
  },
};
