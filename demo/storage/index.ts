import { randomUUID } from "node:crypto";
import type { IncomingHttpHeaders } from "node:http";
import { Raw } from "../reply";
import { HOUR } from "../world/time";
import { readAuthorization, signatureOfUpload } from "./signature";

interface Grant {
  user_id: string;
  secret: string;
  token: string;
  until: number;
}

export const storageError = (status: number, code: string) =>
  new Raw("application/xml", `<?xml version="1.0" encoding="UTF-8"?>\n<Error><Code>${code}</Code></Error>`, status);

/** The bucket: uploaded objects, and the temporary credentials that allow uploads. Moments are in seconds. */
export class Storage {
  readonly objects = new Map<string, Raw>();
  private readonly grants = new Map<string, Grant>();

  credentialsFor(user_id: string, now: number) {
    const keyId = `STS.${randomUUID()}`;
    const grant = { user_id, secret: randomUUID(), token: randomUUID(), until: now + HOUR };
    this.grants.set(keyId, grant);
    return {
      access_key_id: keyId,
      access_key_secret: grant.secret,
      security_token: grant.token,
      expiration: new Date(grant.until * 1000).toISOString(),
    };
  }

  upload(key: string, headers: IncomingHttpHeaders, bytes: Buffer, now: number) {
    const objection = this.objectionTo(key, headers, now);
    if (objection) return storageError(403, objection);
    // An uploaded page shares its origin with the app here, so it must not run.
    const harmless = { "content-security-policy": "script-src 'none'" };
    this.objects.set(key, new Raw(headers["content-type"] ?? "application/octet-stream", bytes, 200, harmless));
    return new Raw("text/plain", "");
  }

  private objectionTo(key: string, headers: IncomingHttpHeaders, now: number) {
    const { keyId, scope, signature } = readAuthorization(headers.authorization);
    const grant = this.grants.get(keyId);
    if (!grant) return "InvalidAccessKeyId";
    if (headers["x-oss-security-token"] !== grant.token) return "InvalidSecurityToken";
    if (grant.until < now) return "SecurityTokenExpired";
    if (signature !== signatureOfUpload(key, headers, scope, grant.secret)) return "SignatureDoesNotMatch";
    return key.startsWith(`kolmira/${grant.user_id}/`) ? undefined : "AccessDenied";
  }
}
