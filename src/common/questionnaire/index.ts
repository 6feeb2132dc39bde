export { getDoctorOrderFromConcerns, getFirstScreenForDoctor, getNextScreen, getResumeScreen } from './flow'
export { selectDoctorOrder, setDoctorOrder } from './slice'
