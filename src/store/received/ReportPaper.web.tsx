/** Shows a store's page as it came: nothing in it runs. */
export const ReportPaper = ({ html, title }: { html: string; title: string }) => (
  <iframe title={title} sandbox="" srcDoc={html} style={{ flex: 1, border: 0 }} />
);
