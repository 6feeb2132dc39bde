/*
 * Draws a gallery page with the selection controls in live use. One single choice and one list of
 * choices are held in the page's state and handed to every sample, so picking a food in one sample
 * shows in the others that use the same state. The radio group works on the single choice, the
 * checkbox group on the list, and each selector gets both together with a flag for multiple
 * choice.
 */
import { useState } from 'react'
import { translate } from '@/i18n'
import { imageRegistry } from '@/ui/pictures'
import {
  AeroCheckboxGroup,
  AeroRadioGroup,
  AeroSelectorOption,
  AeroSelectorProvider,
  type AeroSelectorVariant,
} from '@/ui/selection'
import { Sample } from '../Sample'

const variants: AeroSelectorVariant[] = ['big-text', 'small-text', 'big-image', 'small-image', 'big-image-horizontal']
const foods = ['peanut', 'egg', 'dairy'] as const
const pictures = {
  peanut: imageRegistry.allergenPeanut,
  egg: imageRegistry.allergenEgg,
  dairy: imageRegistry.allergenDairy,
}

export const SelectionPage = () => {
  // Typed by the entries of `foods`, so a value outside that list doesn't compile.
  const [food, setFood] = useState<(typeof foods)[number]>('egg')
  const [several, setSeveral] = useState<(typeof foods)[number][]>(['egg'])
  // Built during rendering, so the labels are translated anew each time the page draws.
  const options = foods.map((value) => ({ value, label: translate(`filters.options.allergens.${value}`) }))
  return (
    <>
      <Sample name="AeroRadioGroup">
        <AeroRadioGroup options={options} selected={food} onSelect={setFood} />
      </Sample>
      <Sample name="AeroCheckboxGroup">
        <AeroCheckboxGroup options={options} selected={several} onSelect={setSeveral} />
      </Sample>
      {variants.map((variant) => {
        // Two of the five variants are shown with multiple choice: 'small-text' gives true,
        // 'big-text' gives false. The flag also adds ", multiple" to the sample's name.
        const multiple = variant === 'small-text' || variant === 'small-image'
        // The slice leaves peanut and egg. When dairy is picked in the radio group above, `food`
        // matches neither option here. Peanut alone gets a tooltip.
        return (
          <Sample key={variant} name={`AeroSelectorOption, ${variant}${multiple ? ', multiple' : ''}`}>
            <AeroSelectorProvider
              variant={variant}
              multiple={multiple}
              value={food}
              values={several}
              onValueChange={setFood}
              onValuesChange={setSeveral}
            >
              {options.slice(0, 2).map(({ value, label }) => (
                <AeroSelectorOption key={value} value={value} image={pictures[value]} tooltip={value === 'peanut'}>
                  {label}
                </AeroSelectorOption>
              ))}
            </AeroSelectorProvider>
          </Sample>
        )
      })}
    </>
  )
}
