/** "膝盖积液要抽吗" asks, whatever for, and so does "听说伤肝"; "还肿着呢" tells. */
const ASKS =
  /^[我就也又有点好真还]*(?:听说|担心(?=[^，。]{2})|[网都人别][上人家]*说)|(?:[吗么嘛不]|(?<![着还正得][^，。]{0,5})呢)[。？?]*$|[？?]|有[^，。]{0,4}没有?$|会[^，。]{1,6}吧$|^(?:那|这|应该|她|他|也)*(?:没(?:大|啥|什么)?事|不要紧|没关系|不严重|正常的?)吧|还是|(?!时)([\u4e00-\u9fff])不\1|不(?:会)?是[^，。]+吧|有没有|用不用|谁|[怎咋]|(?<!没)啥|(?<!没)什么|如何|哪|多[久高大长重少远热冷]|(?<![好这那过了])几(?:[天次点岁片粒颗顿号周年度]|个[月小])/;
export const asks = (text: string): boolean => ASKS.test(text);

export const BETWEEN_CLAUSES = /[，,。；;\s]/;

/** "不肯喝水怎么办" tells of it as much as "不肯喝水". */
export const isTold = (text: string): boolean => !asks(text) || /怎么办|咋办|咋整/.test(text);
