// The template signs releases with a key that everybody has. Whoever can sign like us can also replace the app.
const { withAppBuildGradle } = require("expo/config-plugins");

const KEY = `signingConfigs {
        release {
            if (project.hasProperty('KOLMIRA_KEYSTORE')) {
                storeFile file(KOLMIRA_KEYSTORE)
                storePassword KOLMIRA_KEYSTORE_PASSWORD
                keyAlias 'kolmira'
                keyPassword KOLMIRA_KEYSTORE_PASSWORD
            }
        }`;

/** Without a key the build would end well, with a package that no phone installs. */
const CHECK = `
if (!project.hasProperty('KOLMIRA_KEYSTORE')) {
    tasks.matching { it.name == 'preReleaseBuild' }.configureEach {
        doFirst {
            throw new GradleException('A release needs a key of its own: see "On a phone" in the README.')
        }
    }
}
`;

function replace(text, pattern, replacement) {
  if (!pattern.test(text)) throw new Error(`withReleaseKey: no ${pattern} in build.gradle`);
  return text.replace(pattern, replacement);
}

module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (contents.includes(KEY)) return gradle;
    const signed = replace(contents, /(\n {8}release \{[^}]*signingConfig signingConfigs\.)debug/, "$1release");
    gradle.modResults.contents = replace(signed, /signingConfigs \{/, KEY) + CHECK;
    return gradle;
  });
