export interface CertificateAward {
  id: string;
  title: string;
  emoji: string;
  /** What it is given for. */
  line: string;
}

// biome-ignore format: a table reads best with one row a line
export const CERTIFICATE_AWARDS: CertificateAward[] = [
  { id: "achieve", title: "Certificate of Achievement", emoji: "🏆", line: "for outstanding effort and progress" },
  { id: "tables", title: "Times Tables Champion", emoji: "🥷", line: "for mastering the times tables" },
  { id: "reading", title: "Reading Star", emoji: "📚", line: "for brilliant reading" },
  { id: "streak", title: "Super Streak", emoji: "🔥", line: "for learning every single day" },
  { id: "maths", title: "Maths Whiz", emoji: "🧮", line: "for fantastic maths" },
  { id: "spelling", title: "Spelling Star", emoji: "🔤", line: "for super spelling" },
  { id: "science", title: "Science Explorer", emoji: "🔬", line: "for curious scientific thinking" },
  { id: "writing", title: "Star Writer", emoji: "✍️", line: "for wonderful writing" },
  { id: "elevenplus", title: "11+ Ready", emoji: "🎓", line: "for excellent exam preparation" },
  { id: "kind", title: "Kindness Award", emoji: "💛", line: "for being kind and helpful" },
];

export interface CertificateScheme {
  id: string;
  name: string;
  border: string;
  accent: string;
  background: string;
}

// biome-ignore format: a table reads best with one row a line
export const CERTIFICATE_SCHEMES: CertificateScheme[] = [
  { id: "gold", name: "Gold", border: "#d4a017", accent: "#b8860b", background: "#fffdf5" },
  { id: "blue", name: "Blue", border: "#2563eb", accent: "#1d4ed8", background: "#f5f9ff" },
  { id: "green", name: "Green", border: "#16a34a", accent: "#15803d", background: "#f4fdf6" },
  { id: "purple", name: "Purple", border: "#9333ea", accent: "#7e22ce", background: "#fbf5ff" },
];
