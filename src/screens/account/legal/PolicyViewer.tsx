import { useColors, useParams } from "@/common";
import { Page, WebPage } from "@/components";
import { inColors } from "./legalDocument";
import { PrivacyPolicy } from "./PrivacyPolicy";
import { UserAgreement } from "./UserAgreement";

export function PolicyViewer() {
  const { type = 0 } = useParams("PolicyViewer");
  const colors = useColors();
  const [title, html] = type === 0 ? ["服务协议", UserAgreement] : ["隐私政策", PrivacyPolicy];
  return (
    <Page title={title}>
      <WebPage label={title} html={inColors(html, colors)} />
    </Page>
  );
}
