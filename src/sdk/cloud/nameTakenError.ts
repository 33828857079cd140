import { InputError } from "../inputError"

/** An upload that must not replace anything found a file of its name in the folder. */
export class NameTakenError extends InputError {
  // The name is set explicitly, because minifiers rename classes and callers check it.
  override name = "NameTakenError"

  constructor() {
    super("name_taken", "A file with the same name already exists in this directory.")
  }
}
