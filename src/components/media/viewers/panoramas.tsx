import { useParams } from "@/common/navigation";
import { isWebAddress, transformToSafeURL } from "@/common/utils/addresses";
import { WebPage } from "../../web/WebPage";
import { DarkRoom } from "./DarkRoom";
import { panoramaPage } from "./panoramaPage";

export function PanoramaViewerModal() {
  const { photo_url } = useParams("PanoramaViewerModal");
  return <Panorama title="全景视图" player={panoramaPage("panoViewer")} address={photo_url} />;
}

export function PanoramaVideoPage() {
  const { src } = useParams("PanoramaVideoPage");
  const address = isWebAddress(src) ? transformToSafeURL(src) : null;
  return <Panorama title="全景视频" player={panoramaPage("panovideo")} address={address} />;
}

function Panorama({ title, player, address }: { title: string; player: string | null; address?: string | null }) {
  return (
    <DarkRoom title={title}>
      <WebPage
        own
        label={title}
        uri={player}
        ground="black"
        onLoad={(page) => page.call("init", isWebAddress(address) ? address : "")}
      />
    </DarkRoom>
  );
}
