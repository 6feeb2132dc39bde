export { getDoctorOrderFromConcerns, getFirstScreenForDoctor, getNextScreen, getResumeScreen } from './flow'
export { babyWithOpenQuestions } from './openQuestions'
export { selectDoctorOrder, setDoctorOrder } from './slice'
export { useQuestionnaireResume } from './useQuestionnaireResume'
