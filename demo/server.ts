import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { Demo, type DemoOptions } from "./demo";
import { dispatch } from "./http/dispatch";
import { acceptSocket } from "./socket/serve";

/** The service on a port. */
class DemoServer extends Demo {
  // An idle connection stays open: a busy client may send on it just as it is being closed, and get a reset.
  private readonly server = createServer({ keepAliveTimeout: 0 }, (request, response) =>
    dispatch(this, request, response),
  );

  async start() {
    const { port = 0, host = "127.0.0.1", origin } = this.options;
    this.server.on("upgrade", (request, stream, head) => acceptSocket(this, request, stream, head));
    await once(this.server.listen(port, host), "listening");
    this.origin = origin ?? `http://${host}:${(this.server.address() as AddressInfo).port}`;
    this.reset();
  }

  async stop() {
    this.sockets.stop();
    this.server.close();
    this.server.closeAllConnections();
    await once(this.server, "close");
  }
}

export async function startDemo(options: DemoOptions = {}) {
  const demo = new DemoServer(options);
  await demo.start();
  return demo;
}
