/** "May I", "can I", "shall I", however it is said; what somebody is able to is none of it. */
export const MAY_I =
  '能不能|可不可以|可以|可否|要不要|该不该|需不需要|用不用|适合|合适|(?<!不)敢|(?<![功不只才技职智万]|(?<!阳)性)能(?![力量源])';

/** "想吃火锅" asks it too, but for whoever craves or keeps thinking. */
export const WANTS_TO =
  '(?<![老总别就爱不]|特别|突然)想(?=[吃喝试去做练打用买补要养学贴泡戒停]|把药)|打算|准备';
