/** Light, like the loading view that the application lays over it. */
export const Style = `
  html, #content { scroll-padding-block: 24px; }
  body { background: #f4f6f8; color: #142739; }
  main { display: flex; flex-direction: column; max-width: none; height: 100dvh; padding: 0; }
  h1, [hidden] { display: none !important; }
  h2 { margin: 0; font-size: 18px; font-weight: 500; }
  h3 { margin: 0 0 4px; font-size: 24px; line-height: 36px; font-weight: 500; }
  p { margin-bottom: 16px; color: #5a6774; }
  a, button.text { color: #0a43b9; }
  header, footer, #content { padding: 12px max(16px, 50% - 280px); }
  header, footer { background: #fff; box-shadow: 0 0 0 1px #dfe3e9; z-index: 1; }
  header { padding-top: 4px; }
  header div, footer div, dialog form { display: flex; align-items: center; justify-content: space-between; gap: 12px; min-height: 44px; }
  #content { flex: 1; overflow: auto; padding-block: 20px; }
  button { margin: 0; white-space: nowrap; }
  button.quiet { background: #dfe3e9; color: #142739; }
  button.text { width: auto; padding: 10px 0; background: none; font-weight: 500; }
  #toLibrary { margin: 8px auto; }
  [inert] #next { opacity: .5; }
  #steps { display: flex; gap: 8px; margin: 0; padding: 0; list-style: none; font-size: 13px; color: #6c7782; }
  #steps li { flex: 1; padding-top: 4px; border-top: 3px solid #dfe3e9; }
  #steps .reached { border-color: #32cbcb; color: #142739; }
  .rows { margin: 0 0 16px; padding: 0; list-style: none; counter-reset: track; }
  .rows li, .card { display: flex; align-items: center; gap: 12px; min-height: 56px; margin-bottom: 8px; padding: 0 16px; border-radius: 12px; background: #fff; }
  ol.rows li::before { counter-increment: track; content: counter(track); color: #6c7782; }
  .rows span { flex: 1; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
  .rows button { flex: none; min-width: 44px; }
  .rows small { padding: 0 8px; border-radius: 4px; background: #9df2ed; }
  .cover { display: flex; align-items: center; gap: 16px; margin: 12px 0 16px; }
  .cover img { flex: none; width: 96px; height: 96px; border-radius: 8px; }
  .cover button { width: auto; padding-inline: 20px; }
  .card { padding: 16px; overflow-wrap: anywhere; }
  .card p { margin: 0; white-space: pre-line; }
  label { display: block; margin-bottom: 12px; color: #5a6774; font-size: 13px; }
  input { box-sizing: border-box; width: 100%; height: 48px; padding: 0 12px; border: 1px solid #c5cdd5; border-radius: 8px;
    background: #fff; color: #142739; font: inherit; font-size: 16px; outline-color: #28a2a2; accent-color: #28a2a2; }
  .check { display: flex; align-items: center; gap: 12px; color: inherit; font-size: 15px; }
  .check input { width: 20px; margin: 0; }
  .notice { padding: 12px 16px; border-radius: 8px; background: #ffe0e5; color: #b41029; }
  #failure { margin: 0 0 8px; color: #ca122e; }
  #failure:empty { margin: 0; }
  .done { margin-top: max(0px, 50dvh - 300px); text-align: center; }
  .done img { width: clamp(56px, 100dvh - 310px, 160px); margin-bottom: 16px; border-radius: 12px; }
  dialog { box-sizing: border-box; width: 100%; max-width: 560px; height: 80dvh; margin-bottom: 0; padding: 0 16px; border: 0;
    border-radius: 16px 16px 0 0; background: #f4f6f8; color: inherit; }
  dialog form { position: sticky; top: 0; padding: 12px 0; background: inherit; }
  dialog::backdrop { background: #0c1b2b99; }
  /* Above the keyboard of a turned phone, header and footer would leave a field no room. */
  @media (max-height: 300px) { main { height: auto; } #content { overflow: visible; } }`;
