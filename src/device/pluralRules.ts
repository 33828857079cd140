// Some JavaScript engines on phones lack Intl.PluralRules, which texts with a count need.
import "intl-pluralrules"
