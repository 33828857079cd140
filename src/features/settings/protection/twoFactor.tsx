/*
 * Shows the switch for two-factor authentication and, below it, what the user needs in the current
 * state. While it is off, that is the secret as a QR code and a button to copy it, for setting up
 * an authenticator app. While it is on, it is a warning if the recovery keys never reached the
 * user. The state comes from the cached account, and the switch hands the change to
 * setTwoFactorEnabled.
 */
import { lazy, Suspense } from "react"
import { View } from "react-native"
import { copyText } from "@/core/services/copyText"
import { translateMemoized } from "@/core/text/i18n"
import { useRecoveryKeysMissing } from "@/features/account/missingRecoveryKeys"
import { Button } from "@/ui/controls/button"
import { Toggle } from "@/ui/controls/toggle"
import { Icon } from "@/ui/icon"
import { SettingsList } from "@/ui/lists/settingsList"
import { Text } from "@/ui/text"
import { useDimensions } from "@/ui/useDimensions"
import { useCachedAccount } from "../useCachedAccount"
import { keyURI, setTwoFactorEnabled } from "./twoFactorActions"

/**
 * Loaded when a QR code is first rendered, so the screen opens without it when two-factor
 * authentication is already on.
 */
const QRCode = lazy(() => import("react-native-qrcode-svg"))

/** The white margin that scanners need around the QR code, also in the dark theme. */
const QUIET_ZONE = 16
/** Limits the QR code's size, so that it and the button below stay visible on tablets and in landscape. */
const MAX_QR_SIZE = 256

export function TwoFactor() {
  const { account, settings, loading } = useCachedAccount()
  // The setting is a number, with 1 for on. Before the settings are there this reads as off, but
  // the footer stays empty, since it also needs the account and its key.
  const isEnabled = settings?.twoFactorEnabled === 1
  const areKeysMissing = useRecoveryKeysMissing()
  return (
    <SettingsList
      title={translateMemoized("settings.twoFactorAuth.title")}
      loading={loading}
      items={[
        {
          id: "enabled",
          title: translateMemoized("settings.twoFactorAuth.items.2fa"),
          rightView: <Toggle value={isEnabled} onValueChange={() => setTwoFactorEnabled(!isEnabled)} />
        }
      ]}
      listFooter={
        isEnabled && areKeysMissing ? (
          <Text variant="subhead" role="status" className="px-4 text-destructive">
            {translateMemoized("settings.twoFactorAuth.recoveryKeysMissing")}
          </Text>
        ) : !isEnabled && account && settings?.twoFactorKey ? (
          <AuthenticatorKey email={account.email} secret={settings.twoFactorKey} />
        ) : null
      }
    />
  )
}

/** The secret for an authenticator app, to scan or to copy. */
function AuthenticatorKey({ email, secret }: { email: string; secret: string }) {
  // Half the window's width up to the limit. A window 390 wide gives a code of 195 in a box of
  // 227, and one 1024 wide gives 256 in a box of 288. The box has its full size before the code
  // has loaded, so the button below does not jump.
  const size = Math.min(useDimensions().window.width / 2, MAX_QR_SIZE)
  return (
    <View className="items-center gap-6 pt-6">
      <View
        testID="settings.twoFactor.qrCode"
        role="img"
        aria-label={translateMemoized("settings.twoFactorAuth.items.2fa")}
        className="items-center justify-center rounded-2xl bg-white"
        style={{ width: size + 2 * QUIET_ZONE, height: size + 2 * QUIET_ZONE }}
      >
        <Suspense>
          <QRCode value={keyURI(email, secret)} size={size} backgroundColor="white" />
        </Suspense>
      </View>
      <Button variant="plain" onPress={() => void copyText(secret, "settings.twoFactorAuth.copied")}>
        <Icon name="clipboard-outline" />
        <Text>{translateMemoized("settings.twoFactorAuth.copyKey")}</Text>
      </Button>
    </View>
  )
}
