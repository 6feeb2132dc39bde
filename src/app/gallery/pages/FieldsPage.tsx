/*
 * Shows the search bars and text fields as controlled inputs in normal, error and disabled states.
 * Two strings hold what is typed, and several fields share each of them, so typing in one field
 * shows up in its siblings.
 */
import { useState } from 'react'
import { translate } from '@/i18n'
import { AeroSearchBar, AeroTextField, SearchInput, TextInput } from '@/ui/fields'
import { Icon } from '@/ui/pictures'
import { getColor } from '@/ui/styling'
import { Sample } from '../Sample'

export const FieldsPage = () => {
  // Shared across components: what is typed as an email also fills the name fields, the first
  // search bar, `SearchInput` and, masked, the password field.
  const [text, setText] = useState('')
  // The initial value counts on the first render only, so a later change of language leaves this
  // text as it is.
  const [search, setSearch] = useState(translate('filters.options.allergens.peanut'))
  // The disabled search bar and the field that is not editable have a fixed value, so typing
  // elsewhere never reaches them. `SearchInput` gets its side paddings reset one by one because in
  // React Native a side's own padding wins over `padding`.
  return (
    <>
      <Sample name="AeroSearchBar">
        <AeroSearchBar searchValue={text} onTextChange={setText} placeholder={translate('explore.searchAnything')} />
        <AeroSearchBar searchValue={search} onTextChange={setSearch} />
        <AeroSearchBar
          searchValue={search}
          onTextChange={setSearch}
          errorMessage={translate('explore.searchNotEmpty')}
        />
        <AeroSearchBar searchValue="" onTextChange={setSearch} placeholder={translate('search.search')} disabled />
      </Sample>
      <Sample name="AeroTextField">
        <AeroTextField
          label={translate('login.firstName')}
          placeholder={translate('login.firstName')}
          value={text}
          onChangeText={setText}
        />
        <AeroTextField
          variant="no-border"
          placeholder={translate('login.firstName')}
          value={text}
          onChangeText={setText}
        />
      </Sample>
      <Sample name="TextInput">
        <TextInput
          variant="secondary"
          icon={<Icon icon="mail" color={getColor('gray-300')} />}
          placeholder={translate('login.email')}
          value={text}
          onChangeText={setText}
        />
        <TextInput
          variant="secondary"
          secureTextEntry
          icon={<Icon icon="lock" color={getColor('gray-300')} />}
          append={<Icon icon="eye" color={getColor('gray-300')} onPress={() => {}} />}
          placeholder={translate('login.password')}
          value={text}
          onChangeText={setText}
        />
        <TextInput
          variant="secondary"
          editable={false}
          placeholder={translate('login.lastName')}
          value=""
          onChangeText={setText}
        />
      </Sample>
      <Sample name="SearchInput">
        <SearchInput
          containerStyle={{ padding: 0, paddingLeft: 0, paddingRight: 0, paddingTop: 0 }}
          value={text}
          onTextChange={setText}
          onClearSearch={() => setText('')}
          placeholderText={translate('search.searchPlaceholder')}
        />
      </Sample>
    </>
  )
}
