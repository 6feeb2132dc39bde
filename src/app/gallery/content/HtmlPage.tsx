/*
 * Puts fixed HTML snippets through both entry points of the content module. The strings in
 * `samples` go to `renderHtmlString`, one framed sample per key, and a last snippet goes to
 * `RenderHtml` as the content of a section.
 */
import { RenderHtml, renderHtmlString } from '@/content'
import { Sample } from '../Sample'

/**
 * Builds one table row from the given cell tag: 'th' with 'Age' and 'Cut' gives a row of two
 * header cells. Texts go in unescaped.
 */
const cells = (tag: string, ...texts: string[]) =>
  `<tr>${texts.map((text) => `<${tag}>${text}</${tag}>`).join('')}</tr>`
/**
 * Shared by the four list samples, so they differ only in list tag and class.
 */
const items =
  '<li><p>Mash it with a fork</p></li><li><p>Thin it with milk until it slides slowly off the spoon, which takes a minute</p></li>'

/**
 * A key is both React key and caption.
 */
const samples = {
  'p, b, i, a, sup':
    '<p>Soft <b>and</b> <i>ripe</i>, see <a href="https://example.test">the guide</a>.<sup>1</sup></p><p>Next.</p>',
  ol: `<ol>${items}</ol>`,
  ul: `<ul>${items}</ul>`,
  'ul.is-style-checkmark': `<ul class="wide is-style-checkmark">${items}</ul>`,
  'ul.is-style-xs': `<ul class="is-style-xs">${items}</ul>`,
  table: `<table class="small">${cells('th', 'Age', 'Cut')}${cells('td', '6 months', 'Long strips, as wide as two adult fingers')}${cells('td', '9 months', 'Bite-size')}</table>`,
  'wide table': `<table class="small">${cells('th', 'Age', 'Cut', 'Cook', 'Serve', 'Keep')}${cells('td', '6 months', 'Strips', 'Steam 10 min', 'Warm', '2 days')}</table>`,
  figure: `<figure class="is-type wp-block-embed-vimeo"><div>https://vimeo.com/740000805</div><figcaption>Strips in <b>five</b> minutes</figcaption></figure>`,
}

/** What HTML of the content store may hold. */
export const HtmlPage = () => (
  <>
    {Object.entries(samples).map(([name, htmlString]) => (
      <Sample key={name} name={name}>
        {renderHtmlString({ htmlString })}
      </Sample>
    ))}
    <Sample name="p.beet_separator">
      <RenderHtml sections={[{ content: '<p>Before</p><p class="beet_separator">-</p><p>After</p>' }]} />
    </Sample>
  </>
)
