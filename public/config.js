// Where the back-end is. Edit this file in a deployed build to point the app at another one.
window.__API_URL__ = ["localhost", "127.0.0.1", "[::1]"].includes(location.hostname)
  ? "http://localhost:3001/api"
  : "/api";
