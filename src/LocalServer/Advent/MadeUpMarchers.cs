using LocalServer.Heroes;
using LocalServer.People;
using QvApiModels.Advent;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>What the made-up players have done in a season: each takes the hardest operation that their heroes are up to, again and again.</summary>
internal sealed class MadeUpMarchers(Call call, AdventSeason season)
{
    private const double ShareThatMarches = 0.85;

    /// <summary>The share of the battle days within which all of them have beaten their first boss. Most do so much sooner.</summary>
    private const double JoiningTime = 0.5;

    private const int MostAttacks = 4;

    private readonly List<AdventOperationData> _operations =
        [.. call.Tables.AdventOperationRepository.GetValues().Where(row => row.GroupNum == season.Row.OperationGroupNum).OrderBy(row => row.MobLv)];

    private readonly int _topLevel = call.Tables.HeroRepository.MaxLevel((int)BirthGrade.Star5, HeroGrowType.LevelUp);
    private readonly long _elapsed = Math.Min(call.NowMs, season.Battles.End) - season.Battles.Start;

    /// <summary>Their strength stays as it was when the battles began, so that no score ever falls.</summary>
    private readonly int _age = call.People.AgeAt(season.Battles.Start);

    public long BestOf(int place) => MarchOf(place)?.Score ?? 0;

    public AdventScores.Entry? EntryOf(Person person)
    {
        if (MarchOf(Crowd.PlaceOf(person.UserId)) is not { } best) return null;

        var dice = new SeededDice("advent habits", person.UserId, season.Number);
        int others = (int)(_elapsed * dice.Between(0.5, 1.6) / Calendar.Day);
        long seasonPoints = best.Score + (others * (long)(best.Score * dice.Between(0.85, 0.97)));
        long time = (long)(best.Turns * dice.Between(7.0, 13) * Calendar.Second);
        return new AdventScores.Entry(person.UserId, best.Score, seasonPoints, time, DecksOf(person, best));
    }

    private BestMarch? MarchOf(int place)
    {
        var dice = new SeededDice("advent", place, season.Number);
        double joinsAfter = Math.Pow(dice.Fraction(), 3) * JoiningTime * (season.Battles.End - season.Battles.Start);
        if (!dice.Happens(ShareThatMarches) || _elapsed <= joinsAfter) return null;

        double level = Crowd.AmbitionOf(place, _age) * _topLevel * dice.Between(0.9, 1.15);
        if (_operations.FindLast(row => row.MobLv <= level) is not { } operation) return null;

        int turns = (int)Math.Ceiling(dice.Between(30.0, 44) * Math.Pow(operation.MobLv / level, 2));
        int turnsOfAttack = call.Tables.AdventBossRepository.GetDatasByDifficulty(operation.Difficulty)[0].PlayTurn;
        int attacks = Math.Min(MostAttacks, 1 + ((turns - 1) / turnsOfAttack));
        long combos = (long)(turns * dice.Between(1.4, 2.4)), restored = (long)(level * dice.Between(20.0, 120));
        return new BestMarch(operation, turns, attacks, MarchScore.Of(call.Tables.ConstantRepository, operation.MobLv, turns, attacks, combos, restored).Total);
    }

    /// <summary>The best five go first, then the next five; who has run out of heroes waits for the first to recover.</summary>
    private List<AdventRankingDeck> DecksOf(Person person, BestMarch march)
    {
        var troops = person.Heroes.OrderByDescending(hero => hero.BattlePower).Chunk(Roster.DeckSize).Where(troop => troop.Length == Roster.DeckSize).ToList();
        List<AdventRankingDeck> decks =
        [
            .. Enumerable.Range(0, march.Attacks).Select(attack => new AdventRankingDeck
            {
                BattlePower = troops[attack % troops.Count].Sum(hero => hero.BattlePower),
                Heroes = [.. troops[attack % troops.Count].Select(hero => new AdventRankingHero { UnitMetaId = hero.UnitMetaId, Level = hero.Level })],
                HelperId = person.Helpers.ElementAtOrDefault(attack % troops.Count),
            }),
        ];
        long health = BossChain.Behind(call.Tables, march.Operation).Health, power = decks.Sum(deck => deck.BattlePower);
        foreach (AdventRankingDeck deck in decks) deck.Damage = health * deck.BattlePower / power;
        decks[0].Damage += health - decks.Sum(deck => deck.Damage);
        return decks;
    }

    private sealed record BestMarch(AdventOperationData Operation, int Turns, int Attacks, long Score);
}
