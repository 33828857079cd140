export { TwoFactor as default } from "@/features/settings/protection/twoFactor"
