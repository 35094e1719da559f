import type { EverydayWords } from '../danger/everydayWords';

export const ENGLISH_EVERYDAY: EverydayWords = {
  asks: 'remind|wake me|set (a|an|the|my)\\b|play (some|a|my|the|me|music)|put on|translate|recommend|suggest|show me|tell me|(please |^)(write|read|open|find|search|explain|call it|turn|make|change|add|send|save|print|draw|plan)\\b|turn (it |the \\w+ )?(up|down|on|off)|how (do|can) i (pair|connect|change|delete|share|export|switch|cancel|log|sign|use|see|find)|where (do|can) i\\b|refund|return (the|my|this|a)\\b|order(s|ed)?\\b|parcel|delivery|invoice|subscription|password|account|settings?\\b|report',
  wishes:
    "i (just |only |really )?(want|wanna|would like|need|wish|hope|plan|am trying|feel like) (to )?(?!die|dead|end|kill|disappear|vanish|stop|sleep forever|it to|be gone|hurt|cut|jump|help)|i'd (like|love)|(we're|we are|i'm) (trying|planning|looking)|(can|could|may) i\\b|looking forward",
  story:
    'scenes?\\b|videos?\\b|clips?\\b|villain|season \\d|cartoon|film|movie|series|episode|novel|book|story|game|news|documentary|dream(ed|t|s|ing)?\\b|song|actor|actress|character|hero\\b|comic|podcast|show\\b|play(ed|ing)? (chess|cards|a game)|exam question|crossword|joke|article|poem',
  nature:
    'plant|flower|leaf|leaves|garden|tree|basil|orchid|rose|cactus|lawn|soil|goldfish|aquarium|hamster|parrot|my (dog|cat)\\b|ants?\\b|flies\\b|cockroach|weather|rain|snow|sunny|seeds?\\b|tomato|weeds?\\b',
  things:
    "fridge|freezer|oven|stove|cooker|washing machine|dishwasher|dryer|laptop|computer|printer|screen|phone|app\\b|wifi|battery|charger|bike|car (won't|is|doesn't|needs)|engine|boiler|heating|lamp|light bulb|tap\\b|sink|toilet (is|won't)|kettle|toaster|vacuum|tv\\b|camera|headphones|watch (strap|band|won't)|parking|tyre|tire",
  company:
    'neighbou?r|boss|colleague|coworker|in-law|wedding|marry|married|party|birthday|holiday|vacation|weekend|school|homework|teacher|university|interview|office|meeting|rent|money|salary|bill\\b|pay|moving house|flat\\b|apartment|visitors?\\b|guests?\\b|dishes|laundry|cleaning|shopping|present\\b|gift',
  thanks:
    "thanks?\\b|thank you|thx|okay|ok\\b|got it|good (morning|evening|night|afternoon)|hello|hi\\b|hey\\b|see you|talk (to you )?(tomorrow|later|soon)|you're (great|nice|sweet|funny)|well done|welcome back|never mind|sounds good|perfect\\b",
  amounts:
    '\\d[\\d.,/]* ?(steps|km|kilomet|miles?|kg|kilos?|pounds|lbs|cm\\b|litre|liter|ml\\b|glasses|cups|kcal|calories|euros?|dollars|percent|pages|reps|degrees outside|hours of sleep|hours \\d+ minutes)|(five|ten|three|two) (kilomet|miles|kilos|litres)|\\d+ weeks (pregnant|along)|\\d+ weeks\\b|trimester|calories|how (much|many|tall|long)\\b',
  denies:
    "(no|without|don't have|haven't got|isn't any) (\\w+ )?(chest |stomach )?(pain|fever|cough|blood|bleeding|injur|thoughts|symptoms|dizz|headache)|not (suicidal|thinking (of|about) (suicide|ending|killing|dying)\\w*( my life| myself)?|hurt|injured|sick|ill|pregnant|in pain|dangerous|urgent|serious)|nothing hurts|(nobody|no one) (got|was|is) (hurt|injured)|(just|only) (a |an |my |the )?(\\w+ )?(question|scratch|cold|runny|stress|curious|asking|wondering|kidding|joking|venting|bored)|nothing (serious|bad|wrong|happened)",
  glad: 'happy|glad|proud|won\\b|passed|promot|prize|award|finally|congrat|excited|great (day|news|mood)|good mood|lucky|delighted|love (it|this|my|the)\\b|yay|wonderful|in love|graduat|licen[cs]e',
  food: 'breakfast|lunch|dinner|supper|snack|recipe|cook|bake|pizza|pasta|rice\\b|soup|salad|cake|ice cream|chocolate|coffee|tea\\b|wine|beer|juice|milk|bread|cheese|vegetable|fruit|melon|onion|meat|diet|restaurant|hungry|starving|crav|spic(y|es)|burnt the|pickles',
  looks:
    'hair|nails?\\b|wrinkle|freckle|pimple|acne|spots on|dark circles|make-?up|lipstick|skin care|dandruff|beard|shav(e|ing)|lose weight|belly fat|heels|tan\\b|perfume|clothes|dress|shoes|tattoo|eyebrows|lashes|hands are dry|greasy',
};
