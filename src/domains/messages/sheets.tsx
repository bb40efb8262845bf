export function Sheets() {
  return <></>;
}
