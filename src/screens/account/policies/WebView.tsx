import { useParams } from "@/common";
import { Page, WebPage } from "@/components";

export function WebView() {
  const { title, href } = useParams("WebView");
  return (
    <Page title={title}>
      <WebPage label={title} uri={href} />
    </Page>
  );
}
