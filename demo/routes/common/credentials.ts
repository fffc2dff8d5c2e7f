import { createCipheriv } from "node:crypto";
import { route } from "../../route";

const CREDENTIAL_KEY = "demo-key-0123456";

export const credentialRoutes = [
  route("GET /common/oss/sts", ({ demo, user, now }) => {
    const credentials = JSON.stringify(demo.storage.credentialsFor(user.user_id, now));
    const cipher = createCipheriv("aes-128-ecb", CREDENTIAL_KEY, null);
    return Buffer.concat([cipher.update(credentials), cipher.final()]).toString("base64");
  }),
];
