import type { OwnEnglish } from '../languages/ownTexts';

/** What the service adds to the words of a language model. */
export const MODEL_IN_ENGLISH = {
  '拿不准，就去看医生。': 'If you are not sure, see a doctor.',
  '药吃多少，照医生开的来。': 'How much of a medicine to take is for your doctor to say.',
  '和你说过的情况不合的，我没有说进来。': 'I’ve left out anything that doesn’t go with what you’ve told me.',
  '你说过的病和药，我只能对到这里；要吃、要练新的东西，先问给你看病的医生。':
    'I can only go so far with the illnesses and medicines you have told me about: ask your doctor before you eat, take or do anything new.',
  '先说到这里。想接着听，就说“继续”。': 'I have to stop here. Say “go on” to hear the rest.',
  '我是澄岚的健康助手，不是医生。要紧的事，我照写好的话来说；别的由一个语言模型来答，它先看过你档案里要紧的几样，说出来的每一句也照着对过。它也会说错，拿不准的事，去问给你看病的医生。':
    'I’m this app’s health assistant, not a doctor. For what matters most, I use words written by people; a language model answers the rest. It’s told what matters about your health, and each of its sentences is checked against that. It can still be wrong: when you’re not sure, ask your doctor.',
} satisfies OwnEnglish;
