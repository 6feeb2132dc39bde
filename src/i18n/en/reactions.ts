/**
 * Provides the English text for recording and listing food reactions. The description separates
 * two cases by severity, a mild reaction and a severe or multiple one, and the line break between
 * them keeps the emergency instruction on its own line. Symptom labels sit under option, so a
 * stored symptom key such as hives can select its label; renaming a key there breaks the lookup
 * for values saved under the old name.
 */
export const reactions = {
  reactions: 'Reactions',
  noReactions: 'No reactions.',
  description:
    'If your child has a mild reaction, stop feeding the allergen and contact your medical provider.\nIf your child is having a severe symptom or multiple mild symptoms, call emergency services immediately and request an ambulance with autoinjectable epinephrine.',
  foodReactions: 'As you track items, foods that have related reactions will be listed\nhere',
  foodReactionsV2: 'Foods that caused reactions',
  option: {
    vomiting: 'Vomiting',
    stomachPain: 'Stomach pain',
    coughing: 'Coughing',
    shortnessOfBreath: 'Shortness of breath or wheezing',
    skinColorChange: 'Skin color change',
    itching: 'Itching',
    sneezing: 'Sneezing',
    runnyNose: 'Runny nose',
    swelling: 'Swelling',
    hives: 'Hives',
    lethargy: 'Lethargy/limp',
    other: 'Other',
  },
}
