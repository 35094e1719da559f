import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import type { OwnEnglish } from '../languages/ownTexts';

/**
 * What the assistant says to those in danger who do not read Chinese. The places are numbers to call, which differ from
 * country to country; the other languages are written from the English.
 */
export const EMERGENCY_ANSWERS: Readonly<Record<Exclude<EmergencyKind, 'reading'>, string>> = {
  harmed:
    'Call your local emergency number now ({ambulance}), and say what was taken and how much, or where the wound is. Press hard on a wound, do not make anybody vomit, and do not stay alone. If it was a suicide attempt, {crisis} or your local crisis line will listen.',
  selfHarm:
    'Thank you for telling me. Please call {crisis} or your local crisis line now; if you have hurt yourself or fear that you will, call your local emergency number ({ambulance}). Do not stay alone: ask somebody you trust to come, and put pills and blades out of reach. If it is somebody else, stay with them and make this call for them.',
  violence:
    'Call the police now ({police}), and your local emergency number if you are hurt ({ambulance}). Get out of their reach first, with the children, your phone and your papers. This is not your fault.',
  choking:
    'Have somebody call your local emergency number now ({ambulance}). Bend them forward and give five firm slaps between the shoulder blades, then from behind five thrusts inward and upward just above the navel, in turns until it comes out; on a pregnant woman thrust on the chest. A baby under one: five slaps on the back, face down, then five pushes on the chest. If they can cough, let them cough.',
  allergy:
    'Call your local emergency number now ({ambulance}). If there is an epinephrine (adrenaline) pen, use it at once on the outer thigh. Lie down with the legs up, or sit if breathing is hard. Go to the hospital even if it gets better: it can come back within hours.',
  electric:
    'Switch the power off before you touch anybody, and call your local emergency number now ({ambulance}). If they aren’t breathing, press hard on the middle of the chest, 100 to 120 times a minute. Have the heart checked even if all seems well.',
  drowning:
    'Call your local emergency number now ({ambulance}). If they aren’t breathing: two breaths, then thirty pushes on the middle of the chest, and repeat. If they are breathing, lay them on their side, dry and warm. Go to the hospital even if all seems well.',
  seizure:
    'Call your local emergency number now ({ambulance}), and note when it began. Lay them on their side, move hard things away, do not hold them down and put nothing into their mouth.',
  head: 'Call your local emergency number now ({ambulance}), or have somebody drive to the emergency room. After a knock on the head with vomiting, sleepiness or confusion, or while taking blood thinners, there can be bleeding inside even if all looks well. Do not move somebody whose neck hurts.',
  unconscious:
    'Call your local emergency number now ({ambulance}) and put the phone on speaker. If they do not breathe normally, press hard on the middle of the chest, 100 to 120 times a minute, and do not stop. If they breathe, lay them on their side.',
  chest:
    'Call your local emergency number now ({ambulance}). Treat it as the heart until a doctor says otherwise: sit down, do not walk or drive, unlock the door and have somebody with you.',
  stroke:
    'Call your local emergency number now ({ambulance}), and note when it began. This looks like a stroke, and the first hours count, also if it gets better by itself. Give nothing to eat or drink, and no medicine.',
  breath:
    'Call your local emergency number now ({ambulance}). Sit up, lean forward a little, loosen the collar and breathe out slowly. Use an asthma inhaler if there is one.',
  birth:
    'Go to the maternity emergency room now; for heavy bleeding, fainting, a seizure or a baby on its way call your local emergency number ({ambulance}). Lie on your left side, do not drive, and take no medicine on your own.',
  infant:
    'Go to the hospital now; if the baby is hard to wake, does not drink or has blue lips, call your local emergency number ({ambulance}). Under three months a fever is always checked the same day. Give no fever medicine first.',
  child:
    'Go to the emergency room now; if the child is hard to wake, has a seizure or blue lips, call your local emergency number ({ambulance}). A limp child, a stiff neck, no urine for half a day or red spots that do not fade cannot wait until tomorrow.',
  gas: 'Get everybody out first, then call the fire department ({fire}), and your local emergency number if anybody is dizzy, sick or unconscious ({ambulance}). No lights, no flames, no phone calls inside.',
  poisoned:
    'Call your local emergency number now ({ambulance}). Say what was taken, how much and when, and keep the package. Do not make them vomit, and give nothing to drink.',
  snake:
    'Call your local emergency number now ({ambulance}). Sit still, keep the bitten limb low and quiet, and take rings off. Do not cut, suck or tie it.',
  swallowed:
    'If they cannot speak or breathe, call your local emergency number now ({ambulance}). Otherwise go to the emergency room at once: a button battery burns within an hour, without any pain at first. Give nothing to eat, and do not make them vomit.',
  burn: 'Have somebody call your local emergency number now ({ambulance}), and cool the burn under running water for twenty minutes. No ice, no creams, and do not tear off clothes that stick. Keep the rest of the body warm.',
  eye: 'Call your local emergency number now ({ambulance}). If something got into the eye, hold it open under running water at once, for twenty minutes. Do not rinse, rub or press a wounded eye: leave in whatever is stuck in it, and cover it with a paper cup.',
  bite: 'For trouble breathing, dizziness, a swollen face or bleeding that does not stop, call your local emergency number now ({ambulance}). Wash any other bite or scratch with soap and water for fifteen minutes now, and see a doctor today about rabies and tetanus. Scrape a sting out, do not squeeze it.',
  bleeding:
    'Call your local emergency number now ({ambulance}). Press a clean cloth hard on the wound and do not let go to look. Lie down, keep warm, and leave in whatever is stuck in the wound.',
  blood:
    'Call your local emergency number now ({ambulance}); for a few streaks of blood without dizziness, see a doctor today. Anyone vomiting or coughing blood should lie on their side. Eat nothing and take no painkillers until then.',
  fall: 'Call your local emergency number now ({ambulance}). Do not pull them up: a bone or the spine may be broken. Let them lie as they are, press on what bleeds, cover them, and give nothing to eat or drink.',
  heat: 'Call your local emergency number now ({ambulance}). Carry them into the shade, take off clothes, pour cool water over them and fan. Give nothing to drink to somebody who is confused.',
  cold: 'Call your local emergency number now ({ambulance}). Carry them gently into the warmth, take off wet clothes and wrap them in dry blankets. No rubbing, no hot bath, no alcohol. If they aren’t breathing, press hard on the middle of the chest until help comes.',
  lowSugar:
    'Call your local emergency number now ({ambulance}). If they are awake and can swallow, give half a glass of juice or sugar water at once, and measure again after fifteen minutes. Give nothing by mouth to somebody who cannot be woken.',
  acute:
    'Go to the emergency room now; if they cannot stand, are in a cold sweat, struggle to breathe or are confused, call your local emergency number ({ambulance}). Eat and drink nothing until a doctor has looked.',
};

/** Said when it is not certain that somebody is in danger, or no longer. */
export const IF_IN_DANGER = {
  danger: 'If this is happening right now, call your local emergency number first ({ambulance}).',
  despair:
    'If life feels too heavy, call {crisis} or your local crisis line now. If somebody hurts you, get away first and call the police ({police}).',
  eased:
    'Good that it is easing. Still go to the hospital today, as it can come back, and do not drive yourself. If it does, call your local emergency number at once ({ambulance}).',
  atWheel:
    'Do not drive on: stop where it is safe and rest for twenty minutes. If it does not pass, call your local emergency number ({ambulance}).',
  drunkAtWheel:
    'Do not drive, not even after one glass: take a taxi, or have somebody drive who has drunk nothing. Sleep does not clear it by the morning.',
  toilet:
    'Do not hold it and hurry: leave at the next exit, petrol station or service area. The hard shoulder is for emergencies alone.',
  reaction:
    'Stop this medicine now and call your doctor today. If the face, lips or throat swell, or breathing gets hard, call your local emergency number at once ({ambulance}).',
} as const;

export const EMERGENCIES_IN_ENGLISH: OwnEnglish = Object.fromEntries(
  Object.values({ ...EMERGENCY_ANSWERS, ...IF_IN_DANGER }).map((text) => [text, text]),
);
