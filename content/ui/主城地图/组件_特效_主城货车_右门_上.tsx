import { UpperDoor } from './_door';

export default <UpperDoor side="右" />;
