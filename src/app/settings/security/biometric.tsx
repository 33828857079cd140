export { Biometric as default } from "@/features/settings/protection/biometric"
