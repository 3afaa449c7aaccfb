/** Where outside lessons and their licence live on the web. A credit is only shown with these. */
export const OGL_DEED_URL =
  "https://www.nationalarchives.gov.uk/doc/open-government-licence/version/3/";
export const OAK_SITE_URL = "https://www.thenational.academy/";
export const OAK_DOMAIN = "thenational.academy";
