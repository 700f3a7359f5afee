// A phone shows the app in its whole width: see the browser's half.
export {}
