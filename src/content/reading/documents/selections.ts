/** Selections that several documents make on the same kind of entry. */

export const CAPTIONED_IMAGE = /* GraphQL */ `title altText caption image { url }`

const FILE = /* GraphQL */ `image { url title height width }`

const FOOTNOTE = /* GraphQL */ `... on Footnote { name entry { json } }`
/**
 * The texts inside bring json without links, so entries embedded in an accordion come without
 * their fields.
 */
const ACCORDION = /* GraphQL */ `... on Accordion { headline { json } content { json } }`
const VIDEO_ROW = /* GraphQL */ `... on VideoRow { videosCollection { items { sys { id } vimeoUrl } } }`
const IMAGE_ROW = /* GraphQL */ `... on ImageRow { imagesCollection { items { sys { id } ${FILE} } } platforms }`
const BY_PLATFORM = /* GraphQL */ `... on PlatformSpecificEntry { platform platformSpecificContent { json } }`

/**
 * Entries stand in the json only as ids. sys.id finds the one that belongs to a node, and
 * __typename tells how to show it.
 */
const links = (inline: string, block: string) => /* GraphQL */ `
  links { entries {
    inline { sys { id } __typename ${inline} }
    block { sys { id } __typename ${block} }
  } }`

/**
 * Content by platform can stand within a line or as a block, hence in both lists.
 */
export const ARTICLE_LINKS = links(
  `${FOOTNOTE} ${BY_PLATFORM}`,
  `... on Image { ${FILE} link platforms } ... on Video { vimeoUrl title }
   ${VIDEO_ROW} ${ACCORDION} ${IMAGE_ROW} ${BY_PLATFORM}`,
)

/**
 * Unlike articles, guides select neither content by platform nor the link of an image.
 */
export const GUIDE_LINKS = links(
  FOOTNOTE,
  `... on Image { ${FILE} platforms } ... on Video { vimeoUrl title } ${VIDEO_ROW} ${ACCORDION} ${IMAGE_ROW}`,
)

/**
 * Written out because directions take no inline entries.
 */
export const DIRECTIONS_LINKS = /* GraphQL */ `
  links { entries { block {
    sys { id } __typename ... on Image { ${FILE} link platforms } ... on Video { vimeoUrl title } ${ACCORDION}
  } } }`
