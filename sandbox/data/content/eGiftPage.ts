/*
 * Supplies the gift card page as one function from an audience to a name and a list of blocks.
 * cmsPages.ts registers it under both egift and home-egift, so a change here shows at both
 * addresses. The function holds no state and computes nothing beyond its texts and pictures: t
 * receives each English and Arabic pair, scene makes the wide hero picture and tile the smaller
 * ones. The resulting strings go to the builders in cmsBlocks.ts, which decide the field names and
 * wrap the text.
 */
import { action, heading, heroOf, point, question, type CmsPage } from './cmsBlocks.ts';

/**
 * Blocks are listed in reading order, so each heading has to stay directly before the group it
 * introduces: first the four points, then the questions. Paths are written bare because the
 * builders prefix them differently: egift-card/purchase in the hero becomes
 * internal:/egift-card/purchase, while egift-card/balance in an action becomes
 * /rest/v1/deeplink?url=egift-card/balance. question puts the whole answer into a single paragraph
 * element, which is why the buying steps are separated by line break tags and numbered by hand.
 * Add or remove a step in both languages, or the two lists will no longer agree.
 */
export const egift: CmsPage = ({ t, scene, tile }) => ({
  name: t('eGift cards', 'بطاقات الهدايا'),
  blocks: [
    heroOf(
      scene('wide', 'HX603-RSE HF501-DMK HX601-BLS'),
      t('Tervalo eGift Cards', 'بطاقات الهدايا الإلكترونية من تيرفالو'),
      t(
        'One card for all the Tervalo brands she loves',
        'بطاقة واحدة لكل ماركات تيرفالو التي تحبينها',
      ),
      [t('Buy eGift card', 'اشتري بطاقة هدايا'), 'egift-card/purchase'],
      [t('Link to account', 'الربط بالحساب'), 'egift-card/link'],
    ),
    action(
      t('Check your balance', 'تحققي من رصيدك'),
      t('See how much is left on your card', 'اعرفي الرصيد المتبقي في بطاقتك'),
      t('Check balance', 'التحقق من الرصيد'),
      'egift-card/balance',
    ),
    action(
      t('Top up a card', 'أعيدي تعبئة بطاقة'),
      t('Add to your own card or someone else’s', 'أضيفي رصيداً إلى بطاقتك أو بطاقة من تحبين'),
      t('Top Up', 'إعادة التعبئة'),
      'egift-card/topup',
    ),
    heading(t('Why choose an eGift card?', 'لماذا تختارين بطاقة الهدايا الإلكترونية؟')),
    point(
      tile('HX603-RSE'),
      t('Arrives in minutes', 'تصل خلال دقائق'),
      t(
        'Sent straight to her inbox, so it’s never late.',
        'تصل مباشرة إلى بريدها الإلكتروني، فلا تتأخر أبداً.',
      ),
    ),
    point(
      tile('HF501-DMK'),
      t('Made personal', 'بلمسة شخصية'),
      t('Choose a design and add your own message.', 'اختاري التصميم وأضيفي رسالتك الخاصة.'),
    ),
    point(
      tile('HB101-BLS'),
      t('Online and in store', 'أونلاين وفي المحلات'),
      t('Spend it all at once or a little at a time.', 'تُستخدم دفعة واحدة أو على عدة مرات.'),
    ),
    point(
      tile('HX601-BLS'),
      t('Easy to top up', 'سهلة التعبئة'),
      t('Add to the balance whenever you like.', 'أضيفي إلى الرصيد متى شئتِ.'),
    ),
    heading(t('Frequently asked questions', 'الأسئلة الشائعة')),
    question(
      t('What is an eGift card?', 'ما هي بطاقة الهدايا الإلكترونية؟'),
      t(
        'It’s a prepaid digital card, sent by email, that can be spent online and in participating Tervalo stores.',
        'هي بطاقة رقمية مسبقة الدفع تُرسل بالبريد الإلكتروني، ويمكن استخدامها أونلاين وفي محلات تيرفالو المشاركة.',
      ),
    ),
    question(
      t('How do I buy one?', 'كيف أشتري بطاقة؟'),
      t(
        '1. Choose a card style.<br>2. Select an amount.<br>3. Tell us who it’s for and add a message.<br>4. Add the card to your bag.<br>5. Check out and we’ll email it.',
        '1. اختاري تصميم البطاقة.<br>2. حددي المبلغ.<br>3. أخبرينا لمن الهدية وأضيفي رسالتك.<br>4. أضيفي البطاقة إلى حقيبتك.<br>5. أتمي الشراء وسنرسلها بالبريد الإلكتروني.',
      ),
    ),
    question(
      t('How do I pay with it?', 'كيف أدفع بها؟'),
      t(
        'At checkout, choose Add eGift Card, enter the card number and confirm with the code we email you. In store, show the card’s QR code.',
        'عند الدفع، اختاري إضافة بطاقة هدايا إلكترونية وأدخلي رقم البطاقة ثم أكدي بالرمز المرسل إلى بريدك. وفي المحل، أظهري رمز QR الخاص بالبطاقة.',
      ),
    ),
    question(
      t('What if my order costs more than the balance?', 'ماذا لو تجاوزت طلبيتي رصيد البطاقة؟'),
      t(
        'Spend the balance and pay the rest with another payment method.',
        'استخدمي الرصيد وادفعي الباقي بطريقة دفع أخرى.',
      ),
    ),
    question(
      t('How do I check my balance?', 'كيف أتحقق من رصيدي؟'),
      t(
        'Open eGift Cards in your account and enter the card number. Link the card to see its balance at any time.',
        'افتحي بطاقات الهدايا الإلكترونية في حسابك وأدخلي رقم البطاقة. اربطي البطاقة بحسابك لتري رصيدها في أي وقت.',
      ),
    ),
    question(
      t('Does the card expire?', 'هل تنتهي صلاحية البطاقة؟'),
      t(
        'Yes. You’ll find the expiry date in the card’s email and beside its balance in the app.',
        'نعم. تجدين تاريخ الانتهاء في رسالة البطاقة وبجانب رصيدها في التطبيق.',
      ),
    ),
    question(
      t('What if the email hasn’t arrived?', 'ماذا لو لم تصل الرسالة؟'),
      t(
        'Check the junk folder and the address on your order. If it’s still missing, contact us with your order number.',
        'تحققي من مجلد الرسائل غير المرغوب فيها ومن العنوان المسجل في طلبيتك. وإن لم تجديها، تواصلي معنا وزودينا برقم الطلبية.',
      ),
    ),
  ],
});
