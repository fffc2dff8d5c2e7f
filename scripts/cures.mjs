// Mends what keeps native kits from compiling or working. npm runs this after every install, since both phones
// compile the kits from their sources in node_modules.
import { readFileSync, writeFileSync } from "node:fs";

const WECHAT_ON_ANDROID = "expo-native-wechat/android/src/main/java/expo/modules/nativewechat";

/** File, fault, remedy. */
const CURES = [
  // Or the answer to a sign-in cannot be told from a forged one.
  [`${WECHAT_ON_ANDROID}/ExpoNativeWechatModule.kt`, "req.state = req.state", "req.state = params.state"],
  // The next two crash on a thumbnail that is no picture, such as an error page, or drop every thumbnail.
  [
    `${WECHAT_ON_ANDROID}/ExpoNativeWechatUtils.kt`,
    "callback.onResponse(BitmapFactory.decodeByteArray(bytes, 0, bytes.size))",
    'BitmapFactory.decodeByteArray(bytes, 0, bytes.size)?.let { callback.onResponse(it) } ?: callback.onFailure(call, IOException("no picture"))',
  ],
  [
    "expo-native-wechat/ios/ExpoNativeWechatModule.swift",
    "if data == nil {",
    "if let bytes = data, UIImage(data: bytes) != nil {",
  ],
  // Newer compilers refuse the address of an address.
  ["react-native-udp/ios/UdpSocketClient.m", "Group:address error:&error", "Group:address error:error"],
];

for (const [name, fault, remedy] of CURES) {
  const file = `node_modules/${name}`;
  const text = readFileSync(file, "utf8");
  if (text.includes(remedy)) continue;
  if (!text.includes(fault)) throw new Error(`"${fault}" is gone from ${file}; is its cure still needed?`);
  writeFileSync(file, text.replaceAll(fault, remedy));
}
