export const reactions = {
  option: {
    shortnessOfBreath: 'Shortness of breath or wheezing',
    repetitiveCough: 'Repetitive cough',
    paleOrBluishSkin: 'Pale or bluish skin',
    swellingOfFace: 'Swelling of face, lips, tongue',
    widespreadHives: 'Widespread hives',
    repetitiveVomitingDiarrhea: 'Repetitive vomiting/diarrhea',
    lethargyLimp: 'Lethargy/limp',
    itchyOrRunnyNoseSneezing: 'Itchy or runny nose, sneezing',
    itchyMouth: 'Itchy mouth',
    mildItching: 'Mild itching',
    mildNausea: 'Mild nausea',
    singleEpisodeOfVomiting: 'Single episode of vomiting',
  },
}
