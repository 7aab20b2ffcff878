import { LowerDoor } from './_door';

export default <LowerDoor side="左" />;
