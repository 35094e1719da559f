/** The characters of the signs that Taiwan and Hong Kong write otherwise, at the same places. */
const TRADITIONAL =
  '萬醜業東絲兩嚴喪個舉麼義烏書買亂瞭產褻從侖們價夥會傳傷倫體餘側兒剋兌黨關養寫農凍準涼幾擊劃剛別製劑劇辦動勁勻區醫華單臥衛厲壓厭廁雙發變臺後嚇嗎聽嘔嗆週嚨啞譁脣喚噴嚕團睏圓塊堅墜牆聲處備覆夠頭夾獎婦媽嬰孫學寶寵宮對尋尷盡層歲島幣佈帥帶乾並牀應開張強當徹誌懷總惡驚慘願戲戶撲擾護擔擰撈換搖攤撐攢敵斷無時曬暈機殺槓條來鬆欄樹樣橋夢檢樓歡殘氣湯沒淚潑潔灑淺漿澆渾塗湧溫遊溼濺滾滿灘滅燈靈爐點煉爛煙煩燒燙熱愛爺狀貓現電療瘡瘋癢癇癡癱癲鹽著睜碼鹼禍離積稱穩窩筆籤繫緊紅紋紐線練經結給絞續繩維綿綠緬緩縫縮網羨羣聯腸膚腎腫脹脅膽膠脈臟臍腦腳脫臉膩騰蒼蘇蘋藥虛蟲蟄蠟錶褲見規視覺觸計認討讓訓記講識詞譯試話該語誤說諾課貝負貸費贅贏趕車軋軌轉軟輕輩輸邊達過運還這進遠連選遺釋裡針釘釣鐘鋼鉀鐵鉛銀鎖鍋錯錘錐鋸鍛長門問間悶閘聞隊陽陣險隨難黴靜頂預頸顆顏額顛顫風飛飯飲飽餓馬驟魚雞鳴黃齒齦裏';
const SIMPLIFIED =
  '万丑业东丝两严丧个举么义乌书买乱了产亵从仑们价伙会传伤伦体余侧儿克兑党关养写农冻准凉几击划刚别制剂剧办动劲匀区医华单卧卫厉压厌厕双发变台后吓吗听呕呛周咙哑哗唇唤喷噜团困圆块坚坠墙声处备复够头夹奖妇妈婴孙学宝宠宫对寻尴尽层岁岛币布帅带干并床应开张强当彻志怀总恶惊惨愿戏户扑扰护担拧捞换摇摊撑攒敌断无时晒晕机杀杠条来松栏树样桥梦检楼欢残气汤没泪泼洁洒浅浆浇浑涂涌温游湿溅滚满滩灭灯灵炉点炼烂烟烦烧烫热爱爷状猫现电疗疮疯痒痫痴瘫癫盐着睁码碱祸离积称稳窝笔签系紧红纹纽线练经结给绞续绳维绵绿缅缓缝缩网羡群联肠肤肾肿胀胁胆胶脉脏脐脑脚脱脸腻腾苍苏苹药虚虫蛰蜡表裤见规视觉触计认讨让训记讲识词译试话该语误说诺课贝负贷费赘赢赶车轧轨转软轻辈输边达过运还这进远连选遗释里针钉钓钟钢钾铁铅银锁锅错锤锥锯锻长门问间闷闸闻队阳阵险随难霉静顶预颈颗颜额颠颤风飞饭饮饱饿马骤鱼鸡鸣黄齿龈里';
const SIMPLIFIED_OF = new Map(
  [...TRADITIONAL].map((character, place) => [character, [...SIMPLIFIED][place]]),
);

/** Longer texts say what is the matter at their beginning or their end; the rules look at each of their words often. */
const LONGEST = 800;

export const shortened = (text: string) =>
  text.length > 2 * LONGEST ? `${text.slice(0, LONGEST)}。${text.slice(-LONGEST)}` : text;

export const inSimplified = (text: string): string =>
  shortened(text).replace(/[\u4e00-\u9fff]/g, (character) => SIMPLIFIED_OF.get(character) ?? character);
