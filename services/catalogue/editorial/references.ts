/*
 * Turns one table of sources into the footnotes that editorial texts cite by id. Each source
 * becomes a rich text footnote with a linked title, and those picked for guides also get a plain
 * text one with the address at the end. Both forms share the helpers for author, year and journal,
 * which leave out whatever a source lacks. The list is built once, when the module loads.
 */
import type { Embedded, Localized } from '../types'

/**
 * Only the title is required. Title and source are written without a closing full stop, because
 * the formatters add it.
 */
type Reference = { author?: string; year?: number; title: string; source?: string; address?: string }

/**
 * Brings its own leading blank, so that a missing source leaves neither a double blank nor a stray
 * full stop.
 */
const sentence = (text?: string) => (text ? ` ${text}.` : '')

/** Articles and topics show a reference as rich text, so its title is the link. */
const linked = ({ author, year, title, source, address }: Reference) =>
  `${byline(author, year)}${address ? `[${title}](${address})` : title}.${sentence(source)}`

/** Guides read a reference as plain text and find its address at the end. */
const plain = ({ author, year, title, source, address }: Reference) =>
  `${byline(author, year)}${title}.${sentence(source)}${address ? ` ${address}` : ''}`

/**
 * Without an author the year is dropped too; with an author but no year, as in 'starting-solids',
 * the brackets go. `linked` and `plain` stand above this constant, which works because they first
 * run when `footnotes` is built further down.
 */
const byline = (author?: string, year?: number) => (author ? `${author}${year ? ` (${year})` : ''}. ` : '')

/**
 * The keys become footnote ids, so renaming one breaks each text that cites it. 'therapist' must
 * stay free, as `footnotes` adds that id by hand, and a key 'guide-who' would clash with the guide
 * form of 'who'.
 */
const references: Record<string, Reference> = {
  who: {
    author: 'World Health Organization',
    year: 2023,
    title: 'Guideline for complementary feeding of infants and young children 6–23 months of age',
    address: 'https://www.who.int/publications/i/item/9789240081864',
  },
  espghan: {
    author: 'Fewtrell M, et al',
    year: 2017,
    title: 'Complementary feeding: a position paper',
    source: 'Journal of Pediatric Gastroenterology and Nutrition, 64(1), 119–132',
    address: 'https://doi.org/10.1097/MPG.0000000000001454',
  },
  'peanut-trial': {
    author: 'Du Toit G, et al',
    year: 2015,
    title: 'Randomized trial of peanut consumption in infants at risk for peanut allergy',
    source: 'New England Journal of Medicine, 372(9), 803–813',
    address: 'https://doi.org/10.1056/NEJMoa1414850',
  },
  'allergen-trial': {
    author: 'Perkin MR, et al',
    year: 2016,
    title: 'Randomized trial of introduction of allergenic foods in breast-fed infants',
    source: 'New England Journal of Medicine, 374(18), 1733–1743',
    address: 'https://doi.org/10.1056/NEJMoa1514210',
  },
  anaphylaxis: {
    author: 'Simons FER, et al',
    year: 2011,
    title: 'World Allergy Organization guidelines for the assessment and management of anaphylaxis',
    source: 'World Allergy Organization Journal, 4(2), 13–37',
    address: 'https://doi.org/10.1097/WOX.0b013e318211496c',
  },
  choking: {
    author: 'American Academy of Pediatrics',
    year: 2010,
    title: 'Prevention of choking among children',
    source: 'Pediatrics, 125(3), 601–607',
    address: 'https://doi.org/10.1542/peds.2009-2862',
  },
  'finger-foods': {
    author: 'Fangupo LJ, et al',
    year: 2016,
    title: 'A baby-led approach to eating solids and risk of choking',
    source: 'Pediatrics, 138(4)',
    address: 'https://doi.org/10.1542/peds.2016-0772',
  },
  iron: {
    author: 'Baker RD, Greer FR',
    year: 2010,
    title: 'Diagnosis and prevention of iron deficiency and iron-deficiency anemia in infants and young children',
    source: 'Pediatrics, 126(5), 1040–1050',
    address: 'https://doi.org/10.1542/peds.2010-2576',
  },
  repetition: {
    author: 'Maier A, et al',
    year: 2007,
    title: 'Effects of repeated exposure on acceptance of initially disliked vegetables in 7-month old infants',
    source: 'Food Quality and Preference, 18(8), 1023–1032',
    address: 'https://doi.org/10.1016/j.foodqual.2007.04.005',
  },
  responsive: {
    author: 'Black MM, Aboud FE',
    year: 2011,
    title: 'Responsive feeding is embedded in a theoretical framework of responsive parenting',
    source: 'Journal of Nutrition, 141(3), 490–494',
    address: 'https://doi.org/10.3945/jn.110.129973',
  },
  'starting-solids': {
    author: 'American Academy of Pediatrics',
    title: 'Starting solid foods',
    address:
      'https://www.healthychildren.org/English/ages-stages/baby/feeding-nutrition/Pages/Starting-Solid-Foods.aspx',
  },
  avoid: {
    title: 'Foods and drinks to avoid or limit',
    address: 'https://www.cdc.gov/infant-toddler-nutrition/foods-and-drinks/foods-and-drinks-to-avoid-or-limit.html',
  },
}

/**
 * Keys of `references`. A name that is not in the table is passed over without an error, and the
 * order here has no effect: the footnotes follow the order of the table.
 */
const inGuides = ['who', 'choking', 'iron', 'allergen-trial', 'avoid']

/**
 * Both forms of a source carry the same name, so only the id tells them apart.
 */
const footnote = (id: string, name: string, entry: Localized): Embedded => ({ type: 'Footnote', id, name, entry })
/**
 * Sources are cited in their original wording, so both languages get the same string.
 */
const everywhere = (text: string): Localized => ({ en: text, es: text })

/**
 * A source listed in `inGuides` appears twice: 'who' yields 'footnote-who' with a linked title and
 * 'footnote-guide-who' with the bare address. With 12 sources, 5 of them for guides, and the
 * therapist's note, the list holds 18 entries.
 */
export const footnotes: Embedded[] = [
  ...Object.entries(references).map(([name, reference]) =>
    footnote(`footnote-${name}`, reference.title, everywhere(linked(reference))),
  ),
  ...Object.entries(references)
    .filter(([name]) => inGuides.includes(name))
    .map(([name, reference]) => footnote(`footnote-guide-${name}`, reference.title, everywhere(plain(reference)))),
  footnote('footnote-therapist', 'Brenna Vastrid', {
    en: 'As Brenna Vastrid, infant feeding therapist, told us.',
    es: 'Según nos contó Brenna Vastrid, terapeuta de alimentación infantil.',
  }),
]
