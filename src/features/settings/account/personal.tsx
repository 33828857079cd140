/*
 * Renders one row for each personal field of the cached account and passes edits on to the
 * functions in personalFields, which send them. A text row opens a prompt when pressed, while the
 * country row offers a menu.
 */
import { translateMemoized } from "@/core/text/i18n"
import { SettingsList } from "@/ui/lists/settingsList"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { ChoiceMenu } from "../choiceMenu"
import { useCachedAccount } from "../useCachedAccount"
import { countries } from "./countries"
import { editPersonalField, setPersonalField } from "./personalFields"

const TEXT_FIELDS = [
  "firstName",
  "lastName",
  "companyName",
  "vatId",
  "street",
  "streetNumber",
  "city",
  "postalCode"
] as const

/**
 * The name is both key and title, so the key that the menu hands to onChoose is already the value
 * to store. The items do not depend on the account and are built once, when the module loads.
 */
const countryDropdownItems = countries.map(name => createDropdownItem({ actionKey: name, title: name }))

/** The account's personal and billing data, edited one field at a time. */
export function Personal() {
  const { account, loading } = useCachedAccount()
  return (
    <SettingsList
      title={translateMemoized("settings.personal.title")}
      loading={loading}
      items={[
        ...TEXT_FIELDS.map(field => ({
          id: field,
          title: translateMemoized(`settings.personal.items.${field}`),
          rightText: account?.personal[field],
          onPress: () => void editPersonalField(field)
        })),
        {
          id: "country",
          title: translateMemoized("settings.personal.items.country"),
          subTitle: account?.personal.country,
          rightView: (
            <ChoiceMenu items={countryDropdownItems} onChoose={name => void setPersonalField("country", name)} />
          )
        }
      ]}
    />
  )
}
