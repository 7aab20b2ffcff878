import { RecruitButton } from './_way';

export default <RecruitButton n={1} bg="btn-blue" />;
