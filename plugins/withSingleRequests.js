const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const { addBefore } = require('./addBefore');

/** Android sends some requests twice by itself: `SendOnce.java` keeps it from that. */
module.exports = function withSingleRequests(config) {
  const withInstall = withMainApplication(config, (application) => {
    const file = application.modResults;
    const afterStart = '    ApplicationLifecycleDispatcher.onApplicationCreate(this)\n';
    file.contents = addBefore(file.contents, afterStart, '    SendOnce.install()\n');
    return application;
  });
  return withDangerousMod(withInstall, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const sources = join(platformProjectRoot, 'app/src/main/java/no/kelvora/store');
      mkdirSync(sources, { recursive: true });
      copyFileSync(join(projectRoot, 'plugins/SendOnce.java'), join(sources, 'SendOnce.java'));
      return project;
    },
  ]);
};
