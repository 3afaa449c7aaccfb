import { tellDocument } from "../../core/ownWords.ts";
import { escapeHtml } from "../../core/text.ts";
import { type Certificate, certificateHtml } from "./certificateHtml.ts";

/** The certificate as a page of its own, which starts to print when all of it is there. */
function certificatePage(certificate: Certificate): string {
  const { name, award, paper } = certificate;
  const title = `${award.title} — ${name.trim() || "certificate"}`;
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
@page { size: ${paper.name} landscape; margin: 12mm; }
body { margin: 0; background: #fff; }
svg { display: block; width: 100%; -webkit-print-color-adjust: exact; print-color-adjust: exact; }
</style>
<script>addEventListener("load", () => setTimeout(print, 250));</script>
</head>
<body>
${certificateHtml(certificate)}
</body>
</html>`;
}

/** Opens the page in a window of its own; false when the browser does not let it. */
export function printCertificate(certificate: Certificate): boolean {
  const sheet = window.open("", "_blank", "width=820,height=620");
  if (!sheet) return false;
  sheet.document.write(certificatePage(certificate));
  sheet.document.close();
  tellDocument(sheet.document);
  return true;
}
