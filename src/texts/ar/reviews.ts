/*
 * Holds the Arabic wording for reading, writing and reporting product reviews, including the
 * errors for attached photos. Numbers of reviews and stars are spread in through `counted`, so
 * each becomes a plain key plus one key per plural form. A count standing by itself uses
 * `subject`, while one that follows a preposition uses `object`, because Arabic nouns change their
 * ending with their place in the sentence.
 */
import { counted } from '../counted';
import type { reviews as english } from '../en/reviews';
import { object, review, star, subject } from './nouns';

/**
 * With `count: 2`, i18next reads `reviewsCount_two` for the label and `basedOnReviews_two` for the
 * summary; 100 falls under `other`, whose words are also those of the plain key. Inside the
 * `basedOnReviews` callback, `reviews` is the noun text, not this exported object. The numbers in
 * parentheses, in `myReviewsHeaderTitle` and the yes and no buttons, have no noun and so need no
 * plural forms. The '-2' group is quoted because a negative number can't be written as a bare
 * property name. Its size message repeats the one under 400, so a new size limit has to be written
 * in both.
 */
export const reviews: typeof english = {
  myReviews: {
    title: 'لم تقيّمي أي\nمنتج بعد',
    description: 'ستجدين جميع تقييماتك هنا.',
    myReviewsHeaderTitle: 'تقييماتي ({{reviewsCount}})',
    today: 'اليوم',
  },
  productReview: {
    ...counted('reviewsCount', subject('{{count}}', review)),
    ...counted('starsCount', subject('{{count}}', star)),
    reviewCard: {
      productAttributes: 'اللون الذي تم شراؤه: {{color}} / المقاس: {{size}}',
      expandContentLabel: 'اقرئي المزيد',
      collapseContentLabel: 'عرض أقل',
      rateButtonsLabel: 'هل كان هذا مفيداً؟',
      yesButtonLabel: 'نعم ({{ratingsCount}})',
      noButtonLabel: 'لا ({{ratingsCount}})',
      reportButtonLabel: 'إبلاغ',
      reportedButtonLabel: 'تم الإبلاغ',
    },
    summaryCard: {
      ...counted(
        'basedOnReviews',
        object('{{count}}', review),
        (reviews) => `بناءً على ${reviews} من الزبائن`,
      ),
      filterAndSort: 'الترتيب حسب',
    },
    reportReviewModal: {
      title: 'الإبلاغ عن محتوى غير لائق',
      description:
        'إذا وجدتِ هذا المحتوى غير لائق وترين أنه يجب إزالته، أخبرينا بالضغط على الزر أدناه.',
      successText: 'شكراً على ملاحظتك',
      failureText: 'عذراً، حدث خطأ أثناء الإبلاغ عن التقييم',
    },
    submitReview: {
      generalRatingTitle: 'ما تقييمك العام لهذا المنتج؟',
      next: 'التالي',
      skip: 'تخطي',
      secondaryRatingTitle: 'ما رأيك في المنتج؟',
      reviewQuestionnaireTitle: 'أخبرينا قليلاً عن نفسك',
      writeSummaryTitle: 'شاركينا رأيك في المنتج.',
      summaryInputTitle: 'لخصي رأيك في جملة واحدة',
      bodyInputTitle: 'أخبرينا بالمزيد',
      photoAdditionTitle: 'أرينا كيف يبدو.\nأضيفي صورة إلى تقييمك.',
      addPhoto: 'إضافة صورة',
      addMorePhoto: 'إضافة صورة أخرى',
      selectAction: 'اختاري إجراءً',
      takePhoto: 'التقاط صورة',
      photoLibrary: 'مكتبة الصور',
      submitReview: 'إرسال التقييم',
      nameNickName: 'الاسم / الاسم المستعار',
      submitSumaryTitle: 'سيظهر هذا الاسم في تعليقك\nويمكنك استبداله باسم مستعار.',
      cancel: 'إلغاء',
      retry: 'إعادة المحاولة',
      proceed: 'متابعة',
      reviewSubmissionTitle: 'تم إرسال التقييم بنجاح!',
      reviewSubmissionDescription: 'يرجى المتابعة لتقييم المنتج التالي.',
      errorTitle: 'نعتذر!',
      errorSubTitle: 'حدث خطأ أثناء محاولة نشر تقييمك.',
      duplicateNicknameErrorTitle: 'الاسم المستعار مستخدم بالفعل.',
      duplicateNicknameErrorDescription: 'يرجى استخدام اسم مستعار آخر.',
      successText: 'شكراً على تقييمك!',
      successDescription: 'ستتم مراجعة التقييم ونشره قريباً',
      listSuccessText: 'شكراً على تقييماتك!',
      listSuccessDescription: 'ستتم مراجعة التقييمات ونشرها قريباً',
      errorText: 'تعذر نشر تقييمك',
      alreadyReviewed: 'سبق أن قيّمتِ هذا المنتج',
      plendorSuccessDescription: 'ستتم إضافة نقاطك بعد مراجعة التقييم ونشره',
    },
    errors: {
      400: {
        ERROR_FORM_IMAGE_PARSE: {
          text: 'تعذرت قراءة الصورة. تأكدي من أنها ملف صالح بصيغة PNG أو GIF أو JPEG أو HEIC أو TIFF.',
        },
        ERROR_FORM_IMAGE_TOO_LARGE: {
          text: 'لا يمكن تحميل الصورة بسبب حجمها. يجب أن تكون الصور أقل من 10 ميغا بايت.',
        },
        ERROR_FORM_IMAGE_HEIGHT_TOO_SMALL: { text: 'ارتفاع الصورة أقل من الحد الأدنى المطلوب.' },
        ERROR_FORM_IMAGE_WIDTH_TOO_SMALL: { text: 'عرض الصورة أقل من الحد الأدنى المطلوب.' },
      },
      '-2': {
        ERROR_IMAGE_PICKER_SIZE_LIMIT: {
          text: 'لا يمكن تحميل الصورة بسبب حجمها. يجب أن تكون الصور أقل من 10 ميغا بايت.',
        },
      },
    },
  },
};
