// Every row of the table of screens, with each fault in each answer that it asks for.
import { complaintsAbout, englishIn, hiddenFailures, namelessIn } from "./badAnswers/complaints";
import { FAULTS } from "./badAnswers/faults";
import { read, watchPage } from "./badAnswers/reading";
import { visit } from "./badAnswers/visit";
import { SCREENS } from "./screens";
import { expect, test, walk } from "./support";

test.describe.configure({ timeout: 240_000 });

for (const row of SCREENS)
  walk(`${row.title} stands bad answers`, async ({ page }) => {
    await using _watching = await watchPage(page);
    const screen = await visit(page, row);
    const paths = await screen.open();
    const good = await read(page);
    expect([...complaintsAbout(good), ...namelessIn(good)], "with good answers").toEqual([]);
    if (paths.length === 0) return;
    await screen.leave();

    for (const fault of FAULTS) {
      const complaints = async () => {
        const bad = await read(page);
        const hidden = fault.isFailure ? hiddenFailures(bad, good, row.shows) : [];
        return [...complaintsAbout(bad), ...englishIn(bad, good), ...hidden];
      };

      // Some requests follow only on a good answer to another, so each round spares those that have had the fault.
      const tried = new Set<string>();
      while (paths.some((path) => !tried.has(path))) {
        const spoiled = [...(await screen.openWith(fault, new Set(tried)))];
        const message = `with ${fault.name} from ${spoiled.join(", ")}`;
        await expect.configure({ soft: true }).poll(complaints, { message, timeout: 15_000 }).toEqual([]);
        await screen.leave();
        if (spoiled.length === 0) break;
        for (const path of spoiled) tried.add(path);
      }
    }
  });
