/*
 * Gathers the app's small drawings and pictures under the keys by which the rest of the UI asks
 * for them. `drawings` holds components that take drawing props, `pictures` holds numbers that
 * stand for bundled image files, and `iconRegistry` is the two merged. The key types are derived
 * from the separate objects, so that a picture key can't be passed where a drawing is expected.
 * Several keys may share one drawing, as `back` and `chevronLeft` do, so that one use can change
 * without the other.
 */
import ArrowUp from 'lucide-react-native/icons/arrow-up'
import Bell from 'lucide-react-native/icons/bell'
import BookOpen from 'lucide-react-native/icons/book-open'
import BookOpenText from 'lucide-react-native/icons/book-open-text'
import Bookmark from 'lucide-react-native/icons/bookmark'
import Calendar from 'lucide-react-native/icons/calendar'
import CalendarHeart from 'lucide-react-native/icons/calendar-heart'
import Check from 'lucide-react-native/icons/check'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import CirclePlus from 'lucide-react-native/icons/circle-plus'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import Eye from 'lucide-react-native/icons/eye'
import Heart from 'lucide-react-native/icons/heart'
import House from 'lucide-react-native/icons/house'
import Info from 'lucide-react-native/icons/info'
import ListCheck from 'lucide-react-native/icons/list-check'
import ListPlus from 'lucide-react-native/icons/list-plus'
import Lock from 'lucide-react-native/icons/lock'
import Mail from 'lucide-react-native/icons/mail'
import Pencil from 'lucide-react-native/icons/pencil'
import Scan from 'lucide-react-native/icons/scan'
import Search from 'lucide-react-native/icons/search'
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import Trash from 'lucide-react-native/icons/trash-2'
import User from 'lucide-react-native/icons/user'
import X from 'lucide-react-native/icons/x'
import type { Drawing } from './drawing'
import { FilterApplied } from './drawings'
import { foodDrawings } from './foodDrawings'
import { Mark } from './Logo'

/**
 * `fill` stands after the spread and so wins over a `fill` among the props: the inside takes the
 * colour of the outline.
 */
const HeartFill: Drawing = (props) => <Heart {...props} fill={props.color} />

/**
 * `satisfies` checks the values but keeps the exact keys. Annotated as a `Record`, the object
 * would make `IconKey` any string, and a misspelt key would compile.
 */
const drawings = {
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  back: ChevronLeft,
  profile: User,
  home: House,
  recipes: CookingPot,
  search: Search,
  calendar: Calendar,
  screenCapture: Scan,
  lock: Lock,
  eye: Eye,
  mail: Mail,
  addCircle: CirclePlus,
  addNewCircle: CirclePlus,
  bell: Bell,
  favorite: Heart,
  recipeList: ListPlus,
  recipeListAdded: ListCheck,
  recipeListBig: Bookmark,
  recipeListWide: ListPlus,
  recipeListWideAdded: ListCheck,
  mealPlan: CalendarHeart,
  filter: SlidersHorizontal,
  filterApplied: FilterApplied,
  cross: X,
  trashBin: Trash,
  editPen: Pencil,
  heart: Heart,
  heartFill: HeartFill,
  morsellaTransparent: Mark,
  beetSeparator: foodDrawings.beet,
  arrowUp: ArrowUp,
  story: BookOpenText,
  tick: Check,
  carrot: foodDrawings.carrot,
  recipesOpen: BookOpen,
  Info,
} satisfies Record<string, Drawing>

/**
 * The paths are written out because the bundler looks for them while it builds; a path put
 * together at run time would not be found.
 */
const pictures = {
  check: require('~assets/check.png') as number,
  hidden: require('~assets/hidden.png') as number,
  view: require('~assets/view.png') as number,
}

/**
 * The pictures are spread last, so a key that stood in both would lose its drawing. The two sets
 * have to stay apart.
 */
export const iconRegistry = { ...drawings, ...pictures }

/** The keys that `Icon` draws. */
export type IconKey = keyof typeof drawings

/** The keys of small pictures, which image views tint. */
export type IconPictureKey = keyof typeof pictures
