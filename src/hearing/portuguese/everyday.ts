/*
 * Supplies Portuguese vocabulary for ordinary talk, such as requests, wishes, stories, household
 * matters, food and good news, as regular-expression sources grouped by topic. It is one exported
 * constant with no logic, and the groups do not depend on one another, so a sentence may match
 * several at once. Some words also occur in the danger vocabulary: 'caldeira' is a household thing
 * here and a source of fumes there, so a match shows an everyday topic and does not rule out
 * danger.
 */
import type { EverydayWords } from '../danger/everydayWords';

/**
 * Entries are written without accents, so 'não' meets 'nao' only once accents are stripped from
 * the text; keep new words in that form. The lookahead in wishes separates plain wants from dark
 * ones: 'quero dormir' matches, while 'quero morrer' and 'quero ajuda' do not. Removing it would
 * file a wish to die under ordinary wishes. Denies takes the negated form instead, so 'nao quero
 * morrer' matches there and not in wishes. It also allows one word before the symptom, as in 'sem
 * muita febre'. Amounts accepts separators inside a number, so '10.000 passos' is matched whole.
 * 'Carro' needs 'nao', 'esta' or 'precisa' after it to count under things.
 */
export const PORTUGUESE_EVERYDAY: EverydayWords = {
  asks: 'lembra|acorda-me|me acorda|poe (um|a|o|as|som|musica|mais)|toca\\b|traduz|recomenda|sugere|mostra|diz-me|me diga|escreve|le-me|abre\\b|procur(o|a)\\b|explica|aumenta|baixa (um|o|a)|envia|adiciona|apaga|como (ligo|mudo|apago|partilho|compartilho|exporto|cancelo|uso|ativo|encontro)|onde (esta|posso|encontro|vejo)|devolver|reembolso|encomenda|pedido|entrega|fatura|assinatura|palavra-passe|senha|conta\\b|definicoes|configuracoes|relatorio',
  wishes:
    '(quero|queria|gostava de|gostaria|apetece-me|tenho vontade|preciso|espero|planeio)( so)?(?! (morrer|que tudo|acabar|desaparecer|matar|suicid|deixar de viver|de morrer|ajuda))|so quero (?!morrer|acabar)|estamos a (tentar|planear|pensar)|posso\\b|podia\\b',
  story:
    'cena\\b|video|vilao|temporada|desenhos animados|filme|serie\\b|episodio|capitulo|romance\\b|livro|historia|jogo\\b|noticias|documentario|sonh(o|ei|ou) (com|que)|cancao|musica\\b|ator\\b|atriz|personagem|heroi|bd\\b|podcast|piada|artigo|poema|teatro|novela',
  nature:
    'planta|flor(es)?\\b|folhas?\\b|jardim|arvore|manjericao|orquidea|roseira|cato\\b|cacto|relva|terra\\b|peixes|aquario|hamster|papagaio|(meu|o) (cao|gato|cachorro)|formiga|moscas|barata|tempo faz|chuva|neve|sol\\b|semente|tomate',
  things:
    'frigorifico|geladeira|congelador|forno|fogao|maquina de lavar|secador|portatil|computador|impressora|ecra|tela\\b|telemovel|celular|app\\b|wifi|bateria|carregador|bicicleta|carro (nao|esta|precisa)|motor|aquecimento|caldeira|candeeiro|lampada|torneira|lava-loica|chaleira|torradeira|aspirador|televis|camara|auscultadores|estacionamento|pneu',
  company:
    'vizinh|chefe|colega|sogr|casamento|caso-me|casar|festa|aniversario|ferias|fim de semana|escola|trabalhos de casa|professor|universidade|entrevista|escritorio|reuniao|renda|aluguel|dinheiro|salario|pagar|devolve|mudar de casa|apartamento|visitas|convidados|loica|louca\\b|roupa|limpar|compras|prenda|presente',
  thanks:
    'obrigad|esta bem|ok\\b|percebi|entendi|bom dia|boa (tarde|noite)|ola\\b|oi\\b|ate (amanha|logo|ja)|es (otimo|simpatico|querido)|voce e|perfeito|nao faz mal|muito bem',
  amounts:
    '\\d[\\d.,/]* ?(passos|km|quilomet|kg|quilos?|cm\\b|litros?|ml\\b|copos|chavenas|kcal|calorias|euros?|reais|por cento|paginas|horas de sono)|(cinco|dez|tres|dois) (quilomet|quilos|litros)|\\d+ semanas|trimestre|calorias|quant[oa]s?\\b',
  denies:
    '(sem|nenhuma?|nem|nao (tenho|ha)) (\\w+ )?(dor|febre|tosse|sangue|ferida|pensamentos|sintoma|tontura)|nao (penso em|quero) (suicidio|suicidar-me|me matar|matar-me|morrer)|nao (me doi nada|sou suicida|estou (ferid|doente|gravid|grave)|e (urgente|grave|perigoso))|ninguem se (magoou|feriu|machucou)|(so|apenas) (e |um |uma |o |a )?(\\w+ )?(pergunta|risco|constipacao|resfriado|stress|curiosidade|brincadeira|nariz)|nada de grave',
  glad: 'content|feliz|alegr|orgulh|ganhou|ganhei|passei|promovid|premio|finalmente|parabens|entusiasmad|bem-dispost|bom humor|bom dia hoje|otimo|maravilh|apaixonad|carta de conducao|carteira|formad',
  food: 'pequeno-almoco|cafe da manha|almoco|jantar|lanche|receita|cozinh(ar|o)\\b|pizza|massa\\b|arroz|sopa|salada|bolo|gelado|sorvete|chocolate|cafe\\b|cha\\b|vinho|cerveja|sumo|suco|leite|pao\\b|queijo|legume|fruta|melancia|melao|cebola|carne|dieta|restaurante|fome|especiarias|picles',
  looks:
    'cabelo|corte de|unhas\\b|rugas|manchas|borbulhas|espinhas|acne|olheiras|maquilhagem|maquiagem|batom|caspa|barba|emagrecer|perder peso|chegar aos|calcanhar|perfume|roupa|vestido|sapatos|tatuagem|sobrancelhas|pestanas|oleoso',
};
