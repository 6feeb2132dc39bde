/*
 * Holds the Spanish wording of a long questionnaire for new parents. It runs from the baby's
 * profile through the signs of readiness for solids to allergies, milk, diet and medical history,
 * and ends with a summary. Question entries pair a question with numbered options, and some have a
 * matching details entry that explains what to watch for. Between the questions, specialists are
 * introduced and give advice. The tooltip and bottom sheet texts at the end explain terms or warn
 * about answers given earlier, such as eczema, an early birth or no CPR course.
 */
import type { onboardingV3 as english } from '../../en/tastara/onboardingV3'

/**
 * Option numbers carry no fixed meaning: option1 is "Sí" for bornBefore37Weeks but "No tiene
 * eccema" for eczema, and concerns counts from option0 to option9. Reordering texts would
 * therefore put a different answer under an existing key. Sentences with {{babyName}} avoid
 * adjectives that agree with the baby's gender, hence "en posición sentada". In summary, an age of
 * 5 gives "5 meses", while one month needs monthOldSingular, or it would read "1 meses".
 * giveItTimeDescription speaks of a profile still to be finished; giveItTimeSummaryDescription
 * does not, so the two can't be swapped. "\n \n" leaves a blank line between paragraphs.
 */
export const onboardingV3: typeof english = {
  profileGender: {
    title: 'Cuéntanos sobre tu bebé',
    description: 'Esta información es privada y está protegida.',
    info1: '¿Tienes más de un bebé? ',
    info2: 'Podrás añadir más perfiles después.',
    option1: 'Niña',
    option2: 'Niño',
    option3: 'Prefiero no decirlo',
  },
  profileName: { title: '¿Cómo se llama tu bebé?', placeholder: 'Escribe el nombre', cta: 'Siguiente' },
  profileBirthDate: { title: '¿Cuándo nació o cuándo nacerá tu bebé?', cta: 'Siguiente' },
  bornBefore37Weeks: { title: '¿Tu bebé nació antes de las 37 semanas?', option1: 'Sí', option2: 'No' },
  disclaimer: { title: 'Aviso importante', cta: 'Entendido' },
  feelReady: {
    title: '¿Sientes que es el momento de ofrecerle sólidos a tu bebé?',
    option1: '¡Sí, vamos!',
    option2: 'Siento nervios.',
    option3: 'Tengo dudas.',
  },
  // In English to everybody.
  readyToGo: {
    title: 'Let’s dig in.',
    description: 'We’ll be with you and {{babyName}} from the first bite.',
    cta: 'Got it',
  },
  emotions: {
    title: 'Es normal sentir una mezcla de emociones.',
    description:
      'Empezar con los sólidos es un gran paso y no tienes que darlo sin compañía. Estaremos contigo desde el primer bocado.',
    cta: 'Entendido',
  },
  meetLumiAndBrenna: {
    title: 'Te presentamos a Lumi y Brenna, terapeutas certificadas en alimentación infantil.',
    description: 'Te ayudarán a saber si tu bebé ya puede empezar con los sólidos.',
    lumiName: 'Lumi Quellon',
    lumiDescription: 'MOT, OTR/L',
    brennaName: 'Brenna Vastrid',
    brennaDescription: 'MS, CCC-SLP',
  },
  meetLumi: {
    text: 'Vamos a hacerte algunas preguntas, pero antes queremos darte nuestro mejor consejo: ajusta tus expectativas.',
    cta: 'Siguiente',
  },
  meetBrenna: {
    text1:
      'Es normal que {{babyName}} te mire comer y que juegue con la comida, la escupa y la tire mientras aprende. ',
    text2: 'Todo eso es parte de aprender a comer.',
    cta: 'Siguiente',
  },
  doctorAdvice: { question: '¿Tu pediatra te recomendó empezar con los sólidos? ', option1: 'Sí', option2: 'No' },
  startedSolids: {
    question: '¿{{babyName}} ya empezó con los sólidos?',
    option1: 'Todavía no',
    option2: 'Purés',
    option3: 'Alimentos para comer con las manos',
    option4: 'Alérgenos',
  },
  concerns: {
    question: '¿Qué es lo que más te preocupa al empezar con los sólidos?',
    option0: 'No sé por dónde empezar',
    option1: 'Prevenir atragantamientos',
    option2: 'Introducir alérgenos',
    option3: 'La nutrición',
    option4: 'Que mi bebé no coma',
    option5: 'Planificar y cocinar las comidas',
    option6: 'Los horarios de las comidas',
    option7: 'Qué hacer si rechaza muchos alimentos',
    option8: 'Ensuciar lo menos posible',
    option9: 'Pasar de los purés a comer con las manos',
    cta: 'Siguiente',
  },
  headControlQuestion: {
    question: '¿Puede {{babyName}} mantener la cabeza erguida y firme al sentarse?',
    option1: 'Sí',
    option2: 'No',
    imageCaption: 'Nina, de 5 meses, se sienta erguida en su silla.',
  },
  headControlDetails: {
    title: 'Control de cabeza y cuello',
    description:
      'Antes de los sólidos, hace falta un buen control de la cabeza y el cuello. Observa si {{babyName}} los mantiene erguidos y firmes unos 10 a 15 minutos al estar en posición sentada.',
    cta: 'Entendido',
  },
  sittingAbilityQuestion: {
    question: '¿Puede {{babyName}} sentarse con la espalda recta sin ayuda?',
    option1: 'Sí',
    option2: 'Más o menos. Se sienta con un poco de apoyo',
    option3: 'No',
  },
  sittingAbilityDetails: {
    title: 'Capacidad para sentarse',
    description:
      'No pasa nada si {{babyName}} necesita un poco de apoyo para sentarse con la espalda recta: tus manos, una toalla enrollada junto a las caderas o la silla alta.\n \nNunca le des de comer si está en posición reclinada.',
  },
  reachingGrabbingQuestion: {
    question: 'Al sentarse sin ayuda o con un poco de apoyo, ¿puede {{babyName}} llevarse un juguete a la boca?',
    option1: 'Sí',
    option2: 'No',
  },
  reachingGrabbingDetails: {
    title: 'Alcanzar y agarrar',
    description:
      'Observa si {{babyName}} toma la comida con las manos al estar en posición sentada.\n \nCuando un bebé se lleva la mano a la boca por sí mismo, el riesgo de atragantamiento es menor.',
  },
  interestInFoodQuestion: { question: '¿Muestra {{babyName}} interés por la comida?', option1: 'Sí', option2: 'No' },
  interestInFoodDetails: {
    title: 'Interés por la comida',
    description:
      'Observa si {{babyName}} muestra interés por la comida: sigue con la mirada lo que te llevas a la boca, intenta alcanzar lo que hay en tu plato, hace ruiditos o se entusiasma cuando hay comida cerca.',
  },
  successQuizScreen: {
    title: '¡Es el momento!',
    description: 'Todas las señales indican que {{babyName}} ya puede empezar con los sólidos.',
    additionalSubtitle: 'Terminemos el perfil de {{babyName}} y creemos tu plan.',
    additionalSubtitleSummary: 'Elige los primeros alimentos y crea tu plan.',
    cta: 'Vamos',
  },
  quizNotReady: {
    giveItTime: 'Dale tiempo',
    talkToYourDoctor: 'Habla con tu pediatra',
    giveItTimeDescription:
      'Para {{babyName}} todavía es un poco pronto. Es normal que un bebé necesite más tiempo hasta que su desarrollo le permita comer sólidos.\n \nCuando termines su perfil, te propondremos actividades para que se vaya preparando.',
    giveItTimeSummaryDescription:
      'Para {{babyName}} todavía es un poco pronto, y no pasa nada.\n \nSigue con las actividades que fortalecen el tronco y despiertan el interés por la comida. Con un poco más de tiempo, lo logrará.',
    talkToYourDoctorDescription:
      'Los bebés suelen mostrar todas las señales entre los 6 y los 7 meses. Puede que {{babyName}} solo necesite más tiempo; tu pediatra puede decirte si le vendría bien algún apoyo para su desarrollo.',
    giveItTimeCta: 'Vamos',
    talkToYourDoctorCta: 'Entendido',
  },
  meetDrQ: {
    title: 'Te presentamos a la Dra. Q, alergóloga pediátrica certificada.',
    description:
      'La Dra. Q es alergóloga pediátrica certificada, especialista en alergias alimentarias. Te acompañará en cada paso.',
    name: 'Dr. Imrelle Zendrova',
    titles: 'MD, FAAAAI',
    cta: 'Siguiente',
  },
  allergens: { question: '¿Tiene {{babyName}} alguna alergia alimentaria conocida?', cta: 'Siguiente' },
  eczema: {
    question: '¿Tu bebé tiene eccema?',
    option1: 'No tiene eccema',
    option2: 'No lo sé',
    option3: 'Eccema leve',
    option4: 'Eccema grave',
  },
  DrQAdvice: {
    title: 'Introduce pronto, ofrece a menudo.',
    description:
      'La investigación lo respalda: introducir pronto los alérgenos comunes, como el maní, y ofrecerlos con regularidad puede reducir mucho el riesgo de desarrollar alergias.',
    cta: 'Siguiente',
  },
  meetPerrin: {
    title: 'Te presentamos a Perrin, dietista y nutricionista pediátrica certificada. ',
    description:
      'Te ayudará a elegir alimentos nutritivos para que {{babyName}} aprenda a comer sabores y texturas variados. ',
    name: 'Perrin Dostrell ',
    titles: 'MNSP, RD, CSP',
    cta: 'Siguiente',
  },
  milk: {
    question: '¿Qué toma {{babyName}}: solo leche materna, solo fórmula o ambas? ',
    option1: 'Leche materna',
    option2: 'Fórmula',
    option3: 'Ambas',
  },
  milkType: {
    question: '¿Le das a {{babyName}} pecho o biberón?',
    option1: 'Pecho',
    option2: 'Biberón',
    option3: 'Ambos',
  },
  supplements: {
    question: '¿Tu pediatra te recomendó algún suplemento nutricional para {{babyName}}?',
    option1: 'No',
    option2: 'Vitamina D',
    option3: 'Hierro',
    option4: 'Multivitamínico',
    option5: 'Otro',
    cta: 'Siguiente',
  },
  perrinAdvice: {
    title: 'Ofrece con regularidad alimentos variados para desarrollar las habilidades para comer. ',
    description:
      'La consistencia es clave. Cuanto más a menudo ofrezcas diferentes alimentos y texturas, más oportunidades tendrá tu bebé de practicar y aprender.',
    cta: 'Siguiente',
  },
  dietaryRestrictions: { question: '¿Tiene {{babyName}} alguna restricción en su dieta?', cta: 'Siguiente' },
  meetDrPellam: {
    title: 'Te presentamos a la Dra. Pellam, pediatra y gastroenteróloga pediátrica certificada.',
    description: 'Te aconsejará para que tu bebé crezca con salud y seguridad mientras aprende a comer sólidos.',
    name: 'Dr. Yselde Pellam',
    titles: 'MD, FAAP, CLC',
    cta: 'Siguiente',
  },
  doubledBirthWeight: {
    question: '¿{{babyName}} ya duplicó el peso que tenía al nacer?',
    option1: 'Sí',
    option2: 'No',
  },
  doctorWeightGainConcern: {
    question: '¿Le preocupa a tu pediatra cómo aumenta de peso?',
    option1: 'Sí',
    option2: 'No',
  },
  medicalConcerns: {
    question: '¿Tiene {{babyName}} algún problema médico que pueda afectar su alimentación?',
    option1: 'Ninguno',
    option2: 'Reflujo',
    option3: 'Estreñimiento',
    option4: 'Restricción oral (frenillo corto)',
    option5: 'Intolerancia alimentaria',
    option6: 'Retraso en el desarrollo',
    option7: 'Otro problema médico',
    cta: 'Siguiente',
  },
  cpr: {
    question: '¿Hiciste algún curso de reanimación (RCP) y atragantamiento en bebés?',
    option1: 'Sí',
    option2: 'No',
  },
  pellamAdvice: {
    title: 'Los bebés nacen para comer.',
    description:
      'Desde que nació, {{babyName}} aprendió muchas habilidades, y está a punto de aprender más. No pasa nada si se equivoca: para aprender a comer por su cuenta, un bebé necesita intentarlo una y otra vez.',
    cta: 'Siguiente',
  },
  summary: {
    lessThanAMonthOld: 'Menos de un mes',
    monthOldSingular: '1 mes',
    monthOldPlural: '{{age}} meses',
    allergies: 'Alergias:',
    noAllergies: 'Sin alergias',
    title: '¡Todo listo!',
    description:
      'Entre los 12 y los 15 meses, la mayoría de los bebés come alimentos variados y obtiene de los sólidos la mayor parte de su nutrición. Te ayudaremos a llegar hasta ahí.',
    cta: 'Empecemos',
  },
  tooltipMildEczema: {
    title: 'Eccema leve',
    description:
      'Zonas pequeñas de piel seca y áspera que pueden estar algo enrojecidas. La picazón no altera el sueño ni las actividades diarias. El eccema leve responde rápido a las cremas hidratantes y a los antiinflamatorios tópicos.',
    cta: 'Entendido',
  },
  tooltipSevereEczema: {
    title: 'Eccema grave',
    description:
      'Piel inflamada, seca, áspera y engrosada, con marcas de rascado y a veces ampollas que supuran o forman costra. El eccema grave suele cubrir gran parte del cuerpo o aparecer en unas pocas zonas grandes. La picazón suele afectar el sueño y causar molestias o irritabilidad durante el día. Suele persistir durante mucho tiempo a pesar de aplicar con regularidad cremas hidratantes y antiinflamatorios tópicos.',
    cta: 'Entendido',
  },
  bottomSheetTalkToYourDoctor: {
    title: 'Habla con tu pediatra',
    description:
      'Un bebé tiene un riesgo alto de desarrollar una alergia alimentaria si tiene eccema o una alergia confirmada a otro alimento. Tu pediatra puede adaptar un plan a las necesidades de tu bebé o recomendarte una consulta de alergología, si hace falta.',
    cta: 'Entendido',
  },
  bottomSheetBefore37Weeks: {
    title: 'Atención',
    description:
      'Si tu bebé nació antes de tiempo, habla con tu pediatra antes de empezar con los sólidos. Te ayudará a elegir el mejor momento.',
    cta: 'Entendido',
  },
  bottomSheetCpr: {
    title: 'Inscríbete ya en un curso de RCP.',
    description:
      'Los atragantamientos son poco frecuentes, pero si ocurre uno hay que actuar rápido. En la app encontrarás instrucciones paso a paso para auxiliar a un bebé y sugerencias de dónde hacer un curso presencial.',
    cta: 'Lo haré',
  },
}
