import type { EverydayWords } from '../danger/everydayWords';

export const SPANISH_EVERYDAY: EverydayWords = {
  asks: 'recuerda|despiertame|pon (un|la|el|musica|algo|mas|me)|ponme|toca\\b|traduce|recomienda|sugiere|muestra|ensename|dime|escribe|leeme|abre\\b|busc(o|a)\\b|explica|sube\\b|baja (un|el|la)|envia|anade|borra|como (conecto|cambio|borro|comparto|exporto|cancelo|uso|activo|encuentro)|donde (esta|puedo|encuentro|veo)|devolver|reembolso|pedido|paquete|entrega|factura|suscripcion|contrasena|cuenta\\b|ajustes|informe',
  wishes:
    '(quiero|quisiera|me gustaria|me apetece|tengo ganas|necesito|espero|planeo)( solo)?(?! (morir|que todo|acabar|desaparecer|matar|suicid|dejar de vivir|de morir|ayuda))|solo quiero (?!morir|acabar|dormir para)|estamos (buscando|planeando)|puedo\\b|podria\\b',
  story:
    'escena|video|villano|malo de la|temporada|dibujos|pelicula|serie\\b|capitulo|episodio|novela|libro|cuento|historia|juego\\b|noticias|documental|sone|sueno con|cancion|actor|actriz|personaje|heroe|comic|podcast|chiste|articulo|poema|teatro|programa',
  nature:
    'planta|flor(es)?\\b|hojas?\\b|jardin|arbol|albahaca|orquidea|rosal|cactus|cesped|tierra|peces|pecera|acuario|hamster|loro|mi (perro|gato)|hormiga|moscas|cucaracha|tiempo hace|lluvia|nieve|soleado|semilla|tomate',
  things:
    'nevera|frigo|congelador|horno|cocina de gas|lavadora|lavavajillas|secadora|portatil|ordenador|computadora|impresora|pantalla|movil|celular|app\\b|wifi|bateria|cargador|bici|coche (no|esta|necesita)|motor|calefaccion|caldera|lampara|bombilla|grifo|fregadero|hervidor|tostadora|aspiradora|tele\\b|camara|auriculares|aparcamiento|rueda',
  company:
    'vecin|jef[ea]\\b|companer|suegr|boda|me caso|casar|fiesta|cumpleanos|vacaciones|fin de semana|colegio|escuela|deberes|profesor|universidad|entrevista|oficina|reunion|alquiler|dinero|sueldo|pagar|devuelve|mudar|piso\\b|apartamento|visita|invitados|platos|friega|colada|limpi|compra|regalo',
  thanks:
    'gracias|vale\\b|de acuerdo|ok\\b|entendido|buen(os|as) (dias|tardes|noches)|hola|hasta (manana|luego|pronto)|eres (genial|amable|majo|muy)|perfecto|no importa|bien hecho|suena bien',
  amounts:
    '\\d[\\d.,/]* ?(pasos|km|kilomet|kg|kilos?|cm\\b|litros?|ml\\b|vasos|tazas|kcal|calorias|euros?|por ciento|paginas|horas de sueno)|(cinco|diez|tres|dos) (kilomet|kilos|litros)|\\d+ semanas|trimestre|calorias|cuant[oa]s?\\b',
  denies:
    '(sin|ningun|ni|no (tengo|hay)) (\\w+ )?(dolor|fiebre|tos|sangre|herida|pensamientos|sintoma|mareo)|no (pienso en|quiero) (el suicidio|suicidarme|morir|matarme)|no (me duele nada|soy suicida|estoy (herid|enferm|embarazad|grave)|es (urgente|grave|peligroso))|nadie (se hizo|esta|resulto)|solo (es |un |una |el |la )?(\\w+ )?(pregunta|rasguno|resfriado|estres|curiosidad|moqueo|broma|moco)|nada (grave|malo)',
  glad: 'content|feliz|alegr|orgullos|gano\\b|gane\\b|aprob|ascendi|premio|por fin|felicidades|emocionad|buen humor|buen dia|genial|estupend|enamorad|carnet|graduad',
  food: 'desayun|almuerzo|comida\\b|cena|cenar|merienda|receta|cocin(ar|o)\\b|pizza|pasta\\b|arroz|sopa|ensalada|pastel|tarta|helado|chocolate|cafe\\b|te\\b verde|vino|cerveza|zumo|jugo|leche|pan\\b|queso|verdura|fruta|sandia|melon|cebolla|carne|dieta|restaurante|hambre|antoj|especias|pepinillo',
  looks:
    'pelo|cabello|corte de|unas\\b|arrugas|manchas|granos|acne|ojeras|maquillaje|pintalabios|caspa|barba|afeitar|adelgazar|bajar (de peso|a \\d+)|talones|perfume|ropa|vestido|zapatos|tatuaje|cejas|pestanas|grasa|engrasa',
};
