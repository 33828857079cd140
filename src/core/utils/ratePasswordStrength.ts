/**
 * Rates a password by its length and its mix of upper case, lower case and special characters, and
 * returns each check beside the rating.
 */
export interface PasswordStrength {
  strength: "weak" | "normal" | "strong" | "best"
  uppercase: boolean
  lowercase: boolean
  specialChars: boolean
  length: boolean
}

export function ratePasswordStrength(password: string): PasswordStrength {
  const checks = {
    uppercase: /[A-Z]/.test(password),
    lowercase: /[a-z]/.test(password),
    specialChars: /[!@#$%^&*(),.?":{}|<>]/.test(password),
    length: password.length >= 10
  }
  // Digits add length but are not a kind, so "0123456789" has none and is weak.
  const kinds = [checks.uppercase, checks.lowercase, checks.specialChars].filter(Boolean).length
  if (!checks.length || kinds < 2) return { strength: "weak", ...checks }
  if (kinds === 2) return { strength: "normal", ...checks }
  return { strength: password.length >= 16 ? "best" : "strong", ...checks }
}
