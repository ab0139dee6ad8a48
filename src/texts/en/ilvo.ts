/*
 * Holds the English wording for the Ilvo loyalty features, from the widget and account linking to
 * sign-in, joining, the cart and promotional offers. Most entries are plain strings, while wording
 * that depends on a number is built once, when the module loads, by passing a noun from plural to
 * counted and spreading the result into its group. Names in double braces stay in the text as
 * placeholders, because nothing here fills them, and tags such as <Link> or <Bold> are likewise
 * ordinary characters at this point. Whoever uses an entry therefore has to supply the values and
 * handle the tags.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * Three ilvoCart entries share this noun: earnPoints, youAreEarningPoints and earnPointsDefault.
 * They must therefore all be given a value named ilvoPoints, and a change of wording here reaches
 * all three. The plural helper adds its "s" at the very end of the string, so the noun has to come
 * last: the "one" form reads "{{ilvoPoints}} Ilvo Point", while zero, two, few, many and other
 * read "{{ilvoPoints}} Ilvo Points". The earn entry in ilvoInformation builds an equal noun of its
 * own, so it doesn't follow a change made here.
 */
const ilvoPoints = plural('{{ilvoPoints}} Ilvo Point');

/**
 * A callback is passed to counted where words or tags must surround the noun. In earnPoints, the
 * singular noun gives "Earn {{ilvoPoints}} Ilvo Point on this purchase"; ${points} is replaced
 * when the callback runs, but the double-braced name remains. The pointsTo entry spells out
 * "Points to" because an added "s" would give "Point tos". Similar entries aren't interchangeable:
 * linkAccount wraps the address in <Email> and adds a <Link> in ilvoWidget, but uses only <Bold>
 * in myIlvo. In joinIlvo, the labels use firstName and lastName, while placeholders uses firstname
 * and lastname, so one key can't look up both.
 */
export const ilvo = {
  ilvoWidget: {
    signIn: 'Join Ilvo / Sign in',
    gerStarted: 'Get Started',
    link: 'Link Ilvo Account',
    notEnrolled:
      'Connect your Ilvo account to earn and spend points while you shop and enjoy exclusive benefits. <Link>Learn more</Link>',
    partiallyEnrolled:
      'Greetings from Ilvo! To use your points online, please download the Ilvo app and complete your enrolment.',
    linkAccount:
      'Looks like an Ilvo loyalty account is associated with your email <Email>{{email}}</Email>. Link now to earn and spend points with Ilvo. <Link>Learn more</Link>',
    learnMore: 'Learn more',
    download: 'Download Ilvo app',
    ...counted('points', plural('<Points>{{points}}</Points> Point')),
    newAccount:
      'Greetings from Ilvo! To use your points online, please download the Ilvo app and complete your enrolment.',
  },
  myIlvo: {
    linkAccount:
      'Looks like an Ilvo loyalty account is associated with your email <Bold>{{email}}</Bold>. Link now to earn and spend points with Ilvo.',
    connectAccount:
      'Connect your Ilvo account to earn and spend points while you shop and enjoy exclusive benefits.',
    lovedBrands: 'One club for all the brands you love',
    earnPoints: 'Earn points with every transaction.',
    redeemPoints:
      'Redeem your points both online & offline only when you are registered with the app.',
    rewardsAndBenefits: 'Unlock a world of exclusive rewards & benefits.',
    ilvoHello: 'Ilvo Hello',
    ...counted('pointsTo', plural('Point to', 'Points to')),
    ilvoStar: 'Ilvo Star',
    ilvoVIP: 'Ilvo VIP',
    getStarted: 'Get Started',
    linkIlvo: 'Link Your Ilvo Account',
    ...counted(
      'holdOn',
      plural('{{points}} pt'),
      (points) => `<Points>${points}</Points> will be credited to you by {{date}}`,
    ),
    ...counted(
      'holdOnWODate',
      plural('{{points}} pt'),
      (points) => `<Points>${points}</Points> will be credited to you soon`,
    ),
    email: 'Email',
    mobile: 'Mobile',
    completeEnroll:
      'To use your points online, please download the Ilvo app and complete your enrolment.',
    downloadIlvoApp: 'Download Ilvo app',
    useDifferentAccount: 'Want to use a different account?',
    switch: 'Switch',
    viewActivity: 'View your activity in the Ilvo app',
  },
  ilvoInformation: {
    ...counted(
      'earn',
      plural('{{ilvoPoints}} Ilvo Point'),
      (points) => `Earn <Bold>${points}</Bold> on this product`,
    ),
    learnMore: 'Learn More',
  },
  signInWithIlvo: {
    benefits: 'Sign in to earn and spend Ilvo points while you shop and enjoy exclusive benefits.',
    policyText: 'By Signing In to Ilvo, you agree to our ',
    policyLink: 'Terms & Conditions',
    signInButton: 'Sign in',
    signInWithMobile: 'Sign in with mobile number',
    signInWithEmail: 'Sign in with email address',
    signInWithIlvoAccount: 'Sign in with Ilvo account number',
    mobileNumber: 'Mobile number',
    selectCountryCode: 'Select Country Code',
    email: 'Email',
    ilvoAccountNumber: 'Ilvo account number',
    ilvoLoalty: 'Ilvo Loyalty',
    errors: {
      404: {
        PHONE_NUMBER_ERROR_MSG: { text: 'Entered mobile number is not associated with Ilvo' },
        EMAIL_ERROR_MSG: { text: 'Entered email is not associated with Ilvo' },
        OSTRELLE_IDENTIFIER_NUMBER_ERROR_MSG: { text: 'Entered card number is not recognised' },
      },
    },
  },
  joinIlvo: {
    signIntoIlvo: 'Sign In to Ilvo',
    benefits: 'Join to earn and spend Ilvo points while you shop and enjoy exclusive benefits.',
    fillDetails: 'Fill in the details from my account',
    firstName: 'First Name',
    lastName: 'Last Name',
    email: 'Email',
    mobile: 'Mobile',
    linkedEnable:
      'This Ilvo account will be linked with your {{brandName}} account to enable seamless sign in to Ilvo.',
    joinAndLink: 'Join and link',
    joinIlvo: 'Join Ilvo',
    policyText: 'By Joining Ilvo, you agree to our',
    policyLink: 'Terms & Conditions',
    getStartedWithIlvo: 'Get started with Ilvo',
    welcome: 'Welcome to Ilvo',
    welcomeTitle: 'One club for all the brands you love',
    welcomeSubTitle:
      'You are now part of the exclusive Ilvo Club. Earn points as you shop online and in-store.',
    createAccountSubTitle:
      'Create an Ilvo account to earn and spend points while you shop and enjoy exclusive benefits.',
    clubPoints: 'Earn points with every transaction.',
    clubRedeem: 'Redeem your points both online & offline when you are registered with the app.',
    clubBenefits: 'Unlock a world of exclusive rewards & benefits.',
    skipForNow: 'Skip for Now',
    linked: 'Your Ilvo account has been successfully linked',
    placeholders: {
      firstname: 'Enter first name',
      lastname: 'Enter last name',
      email: 'Enter email address',
      mobile: 'Enter Mobile Number',
    },
    validationErrors: {
      useUniqueEmail: 'This email {{email}} is already taken',
      useUniqueMobile: 'This mobile {{mobile}} is already taken',
    },
  },
  ilvoCart: {
    ...counted('earnPoints', ilvoPoints, (points) => `Earn ${points} on this purchase`),
    ...counted(
      'youAreEarningPoints',
      ilvoPoints,
      (points) => `You’re earning ${points} on this purchase`,
    ),
    getStartedWithIlvo:
      'Get started with Ilvo to avail of these points and enjoy exclusive benefits.',
    joinIlvoAndSignin: 'Join Ilvo / Sign in',
    linkIlvoAccount: 'Link Ilvo Account',
    looksLike: 'Looks like you have an Ilvo account on <Bold>{{email}}</Bold>',
    ...counted(
      'youAreJustPointsAway',
      plural('{{remainingPoints}} point'),
      (points) =>
        `You are just ${points} away from the {{nextTierName}} tier and its added benefits.`,
    ),
    earnSomePoints: 'Earn Ilvo Points on this purchase',
    ...counted('earnPointsDefault', ilvoPoints, (points) => `Earn ${points} on this purchase`),
  },
  ilvoPromoOffer: {
    promoItemTitle: 'Ilvo Offers',
    ...counted('promoItemLabel', plural('{{offerCount}} Offer'), (offers) => `${offers} Available`),
    promoChipLabel: 'Active',
  },
};
