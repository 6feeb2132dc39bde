/**
 * Supplies the English text for the long onboarding questionnaire, from the baby's details through
 * readiness, allergies and feeding to a summary. Option numbers only have meaning within their own
 * question: option1 is Yes for headControlQuestion but No for supplements, and concerns starts at
 * option0, so answers cannot be compared by number across questions. The readiness questions lead
 * to one of two outcomes, successQuizScreen or quizNotReady, and the latter separates waiting from
 * seeing a doctor. The summary picks the age text by value: under one month and exactly one month
 * are fixed, while 5 fills {{age}} to give "5 months".
 */
export const onboardingV3 = {
  profileGender: {
    title: 'Tell Us About Your Baby',
    description: 'We’ll keep this information private and secure.',
    info1: 'Have more than one baby? ',
    info2: 'You can add more profiles later.',
    option1: 'Girl',
    option2: 'Boy',
    option3: 'Prefer not to say',
  },
  profileName: { title: 'What is your baby’s name?', placeholder: 'Type Name', cta: 'Next' },
  profileBirthDate: { title: 'What is your baby’s birth date or due date?', cta: 'Next' },
  bornBefore37Weeks: { title: 'Was your baby born before 37 weeks?', option1: 'Yes', option2: 'No' },
  disclaimer: { title: 'Disclaimer', cta: 'Got it' },
  feelReady: {
    title: 'Do you feel ready to introduce solids to your baby?',
    option1: "I'm ready to go.",
    option2: "I'm anxious.",
    option3: "I'm not sure.",
  },
  readyToGo: {
    title: 'Let’s dig in.',
    description: 'We’ll be with you and {{babyName}} from the first bite.',
    cta: 'Got it',
  },
  emotions: {
    title: 'It’s normal to feel a mix of emotions.',
    description:
      'Starting solids is a big step, and you don’t have to take it alone. We’ll be with you from the first bite.',
    cta: 'Got it',
  },
  meetLumiAndBrenna: {
    title: 'Meet Lumi and Brenna, licensed infant feeding therapists.',
    description: 'They’ll help you find out if your baby is ready for solids.',
    lumiName: 'Lumi Quellon',
    lumiDescription: 'MOT, OTR/L',
    brennaName: 'Brenna Vastrid',
    brennaDescription: 'MS, CCC-SLP',
  },
  meetLumi: {
    text: 'We’re going to ask you a few questions, but first, we need to share our best advice: check your expectations.',
    cta: 'Next',
  },
  meetBrenna: {
    text1: 'Expect {{babyName}} to watch you eat, play with food, spit out food, and throw food as they’re learning. ',
    text2: 'It’s all part of learning to eat.',
    cta: 'Next',
  },
  doctorAdvice: { question: 'Did your doctor advise you to start solids? ', option1: 'Yes', option2: 'No' },
  startedSolids: {
    question: 'Has {{babyName}} started solids?',
    option1: 'Not yet',
    option2: 'Purees',
    option3: 'Finger foods',
    option4: 'Allergens',
  },
  concerns: {
    question: 'What are your top concerns with starting solids?',
    option0: 'Not sure how to start',
    option1: 'Preventing choking',
    option2: 'Introducing food allergens',
    option3: 'Nutrition',
    option4: 'Baby not eating',
    option5: 'Meal planning and cooking',
    option6: 'Feeding schedules',
    option7: 'Picky eating guidance',
    option8: 'Minimizing the mess',
    option9: 'Moving from purees to finger foods',
    cta: 'Next',
  },
  headControlQuestion: {
    question: 'Can {{babyName}} hold their head upright and steady when sitting?',
    option1: 'Yes',
    option2: 'No',
    imageCaption: 'Nina, 5 months old, sits upright in her chair.',
  },
  headControlDetails: {
    title: 'Head & Neck Control',
    description:
      'Strong head and neck control comes before solid food. Look for {{babyName}} to keep their head and neck upright and steady for about 10 to 15 minutes while seated.',
    cta: 'Got it',
  },
  sittingAbilityQuestion: {
    question: 'Is {{babyName}} able to sit upright on their own?',
    option1: 'Yes',
    option2: 'Sort of. Baby can sit with a little support',
    option3: 'No',
  },
  sittingAbilityDetails: {
    title: 'Sitting Ability',
    description:
      'It’s okay if {{babyName}} needs a little support to sit upright, like your hands, a rolled towel at the hips, or the high chair.\n \nNever feed a baby who is reclined.',
  },
  reachingGrabbingQuestion: {
    question: 'While sitting on their own or with some support, can {{babyName}} bring a toy to their mouth?',
    option1: 'Yes',
    option2: 'No',
  },
  reachingGrabbingDetails: {
    title: 'Reaching & Grabbing',
    description:
      'Look for {{babyName}} to pick up food with their hands while seated.\n \nWhen babies bring their own hand to their mouth, the risk of choking is lower.',
  },
  interestInFoodQuestion: { question: 'Does {{babyName}} seem interested in food?', option1: 'Yes', option2: 'No' },
  interestInFoodDetails: {
    title: 'Interest in Food',
    description:
      'Look for {{babyName}} to show interest in food first: watching food go to your mouth, reaching for food on your plate, or grunting and getting excited around food.',
  },
  successQuizScreen: {
    title: "It's time!",
    description: '{{babyName}} is showing all signs they are ready to start solids.',
    additionalSubtitle: 'Let’s finish {{babyName}}’s profile and create your plan.',
    additionalSubtitleSummary: 'Choose the first foods to offer and create your plan.',
    cta: "Let's go",
  },
  quizNotReady: {
    giveItTime: 'Give it time',
    talkToYourDoctor: 'Talk to your doctor',
    giveItTimeDescription:
      '{{babyName}} is not quite ready yet. It’s normal for babies to need more time before they are developmentally ready for solid food.\n \nOnce you finish your baby’s profile, we’ll share activities to help them get ready.',
    giveItTimeSummaryDescription:
      '{{babyName}} is not quite ready yet, and that’s okay.\n \nKeep going with activities that build core strength and interest in food. With a little more time, they’ll get there.',
    talkToYourDoctorDescription:
      'Babies usually show all signs of readiness between 6 and 7 months of age. {{babyName}} may just need more time, and your doctor can tell you if developmental support would help.',
    giveItTimeCta: 'Let’s go',
    talkToYourDoctorCta: 'Got it',
  },
  meetDrQ: {
    title: 'Meet Dr. Q, board-certified pediatric allergist.',
    description:
      "Dr. Q is a board-certified pediatric allergist who specializes in food allergies. She's here to help you every step of the way.",
    name: 'Dr. Imrelle Zendrova',
    titles: 'MD, FAAAAI',
    cta: 'Next',
  },
  allergens: { question: 'Does {{babyName}} currently have any known food allergies?', cta: 'Next' },
  eczema: {
    question: 'Does your baby have eczema?',
    option1: 'No eczema',
    option2: 'I’m not sure',
    option3: 'Mild eczema',
    option4: 'Severe eczema',
  },
  DrQAdvice: {
    title: 'Introduce early and serve often.',
    description:
      'Research backs up the approach: early introduction and regular exposure to common food allergens like peanut can greatly reduce the risk of developing allergies.',
    cta: 'Next',
  },
  meetPerrin: {
    title: 'Meet Perrin, pediatric registered dietitian and nutritionist. ',
    description:
      'She’ll help you choose nutritious foods to help {{babyName}} learn to eat a variety of flavors and textures. ',
    name: 'Perrin Dostrell ',
    titles: 'MNSP, RD, CSP',
    cta: 'Next',
  },
  milk: {
    question: 'Does {{babyName}} drink only breast milk, only formula, or both? ',
    option1: 'Breast milk',
    option2: 'Formula',
    option3: 'Combination',
  },
  milkType: {
    question: 'Do you breastfeed or bottlefeed {{babyName}}?',
    option1: 'Breastfeed',
    option2: 'Bottlefeed',
    option3: 'Both',
  },
  supplements: {
    question: 'Has your doctor recommended {{babyName}} take nutritional supplements?',
    option1: 'No',
    option2: 'Vitamin D',
    option3: 'Iron',
    option4: 'Multi-vitamin',
    option5: 'Other',
    cta: 'Next',
  },
  perrinAdvice: {
    title: 'Regularly offer a variety of foods to help build eating skills. ',
    description:
      'Consistency is key: research shows the more opportunities babies have to explore foods, the more likely they are to eat them.',
    cta: 'Next',
  },
  dietaryRestrictions: { question: 'Does {{babyName}} have any diet restrictions?', cta: 'Next' },
  meetDrPellam: {
    title: 'Meet Dr. Pellam, board-certified pediatrician and pediatric gastroenterologist.',
    description:
      'She’ll advise you on how to keep your baby safe, healthy, and thriving as they learn to eat solid food.',
    name: 'Dr. Yselde Pellam',
    titles: 'MD, FAAP, CLC',
    cta: 'Next',
  },
  doubledBirthWeight: { question: 'Did {{babyName}} double their birth weight?', option1: 'Yes', option2: 'No' },
  doctorWeightGainConcern: {
    question: 'Has your doctor expressed concern about their weight gain?',
    option1: 'Yes',
    option2: 'No',
  },
  medicalConcerns: {
    question: 'Does {{babyName}} have any medical concerns that may impact their eating?',
    option1: 'None',
    option2: 'Reflux',
    option3: 'Constipation',
    option4: 'Oral restriction',
    option5: 'Food intolerance',
    option6: 'Developmental delay',
    option7: 'Other medical issue',
    cta: 'Next',
  },
  cpr: { question: 'Have you taken a course on infant CPR and choking rescue?', option1: 'Yes', option2: 'No' },
  pellamAdvice: {
    title: 'Babies were born to eat.',
    description:
      "{{babyName}} has learned many new skills since birth, and they’re about to learn more. It's okay when mistakes happen. Babies need to try and try again to learn how to feed themselves.",
    cta: 'Next',
  },
  summary: {
    lessThanAMonthOld: 'Less than a month',
    monthOldSingular: '1 month',
    monthOldPlural: '{{age}} months',
    allergies: 'Allergies:',
    noAllergies: 'No allergies',
    title: 'You’re all set!',
    description:
      "By 12 to 15 months of age, most babies are eating a variety of foods and getting most of their nutrition from solid foods. We'll help you get there.",
    cta: 'Let’s get started',
  },
  tooltipMildEczema: {
    title: 'Mild Eczema',
    description:
      'Small patches of dry, rough skin that may be a little red. Itching doesn’t interfere with sleep or normal daily activities. Mild eczema responds quickly to moisturizers and topical anti-inflammatory medications.',
    cta: 'Got it',
  },
  tooltipSevereEczema: {
    title: 'Severe Eczema',
    description:
      'Inflamed, dry, rough, thickened skin with scratch marks and occasional blisters that ooze or crust over. Severe eczema typically covers a large percentage of the body or consists of a few large patches. Itching tends to affect sleep and make babies uncomfortable or irritable during the day. Severe eczema typically persists for an extended period of time despite the regular application of moisturizers and topical anti-inflammatory medications.',
    cta: 'Got it',
  },
  bottomSheetTalkToYourDoctor: {
    title: 'Talk to your doctor',
    description:
      'Babies are at high risk of developing a food allergy if they have eczema and/or a confirmed allergy to another food. Your doctor can help you tailor a plan to your baby’s needs or refer you to an allergist, if needed.',
    cta: 'Got it',
  },
  bottomSheetBefore37Weeks: {
    title: 'Attention',
    description:
      'If your baby was born early, talk to your doctor before starting solids. \n They can help you choose the right time.',
    cta: 'Got it',
  },
  bottomSheetCpr: {
    title: 'Sign up for a CPR class now.',
    description:
      'While choking is rare, if it does happen, you must act quickly. Our app has step-by-step instructions for infant rescue and suggests where you can take an in-person class.',
    cta: 'Will do',
  },
}
