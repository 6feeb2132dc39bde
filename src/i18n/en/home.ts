/**
 * Gives the English section headings and the link text for the home content, all fixed strings.
 */
export const home = {
  tipOfTheDay: 'TIP OF THE DAY',
  learnMore: 'Learn more',
  recommendedForYou: 'Recommended for You',
  guides: 'Guides',
  courses: 'Courses',
}
