import { DeviceType } from './protocol';

export const pageFlagsScript = `window.isMobileAppWebView = true; window.authProvider = "${DeviceType.MobileAppWebView}";`;

export const webviewConsoleLogDebugScript = `(function () {
  var post = function (record) { window.ReactNativeWebView.postMessage(JSON.stringify(record)); };
  var toText = function (value) {
    try { return typeof value === 'object' ? JSON.stringify(value) : String(value); }
    catch (error) { return '[Circular]'; }
  };
  window.originalConsole = Object.assign({}, console);
  ['log', 'warn', 'error', 'info', 'debug'].forEach(function (level) {
    var original = console[level];
    console[level] = function () {
      original.apply(console, arguments);
      post({ type: 'console', level: level, message: Array.from(arguments, toText).join(' ') });
    };
  });
  window.addEventListener('error', function (event) {
    post({ type: 'error', message: event.message, source: event.filename, line: event.lineno, column: event.colno });
  });
  window.addEventListener('unhandledrejection', function (event) {
    var reason = event.reason, isError = reason instanceof Error;
    post({
      type: 'unhandledRejection',
      message: isError ? reason.message : reason,
      stack: isError ? reason.stack : '',
      fullReason: toText(reason),
    });
  });
})();`;

export const restoreConsoleScript =
  'if (window.originalConsole) window.console = window.originalConsole; true;';
