export { NotOpenYet as GiftClaim } from "../../core/design/NotOpenYet.tsx";
