using Game.Shell;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Battle.Tests.Soak;

/// <summary>
/// A player who walks the road with what it gives: he spends all that he earns on his troop's levels, takes better heroes as they come, tries a stage
/// again when he has lost it, and after some defeats waits a day for the market.
/// </summary>
internal sealed class Walker
{
    private const int Gold = 9100000;
    private const int GlimDust = 9100001;
    private const int TroopSize = 5;

    /// <summary>What the server gives new players.</summary>
    private const int FirstGold = 10000;
    private const int FirstDust = 1500;

    /// <summary>Who has played so many stages looks for good moves.</summary>
    private const int NewcomerStages = 5;
    private const int TriesPerDay = 4;
    private const int MarketMinutesPerDay = 16 * 60;

    /// <summary>Pepper, Drip, Moss, Bolt and Nyx.</summary>
    public static readonly int[] FirstTroop = [1018, 1019, 1014, 1021, 1005];

    private readonly Dictionary<int, int> _levels = [];
    private readonly Dictionary<int, long> _purse = [];
    private int _battles;

    public Walker()
    {
        foreach (int hero in FirstTroop) _levels[hero] = 1;
        Earn(Gold, FirstGold);
        Earn(GlimDust, FirstDust);
    }

    public int Days { get; private set; }

    private static Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>One hero of each colour, the best that he has.</summary>
    private int[] Troop =>
    [
        .. _levels.Keys.GroupBy(static id => Unit(id).ColorType).Select(static color => color.MaxBy(static id => Unit(id).BirthGrade)).Take(TroopSize),
    ];

    /// <summary>Plays a stage until it is won.</summary>
    /// <returns>How many battles that took.</returns>
    public int Win(CampaignData stage)
    {
        var player = new Trooper(isNewcomer: stage.Id % 100 <= NewcomerStages && stage.Chapter == 1);
        for (int tries = 1; ; tries++)
        {
            Grow();
            if (player.TryStage(Troop.Select(id => (id, _levels[id])), stage.Id, ++_battles))
            {
                foreach (var prize in Tables.RewardRepository.GetData(stage.ClearRewardId)!.Elements)
                {
                    if (prize.RewardType == RewardType.Currency) Earn(prize.ItemId, prize.ItemCount);
                    if (prize.RewardType == RewardType.Hero) _levels.TryAdd(prize.ItemId, 1);
                }

                return tries;
            }

            if (tries % TriesPerDay == 0) Wait(stage);
        }
    }

    private static UnitData Unit(int id) => Tables.UnitRepository.GetOrThrow(id);

    private static IEnumerable<(int Id, long Amount)> GetPrice(int hero, int level) => Tables.HeroRepository.HeroDatas
        .First(row => row.Grade == (int)Unit(hero).BirthGrade && row.CostEnum == HeroGrowType.LevelUp && row.Level == level)
        .Consumes.Where(static price => price.Id is Gold or GlimDust).Select(static price => (price.Id, (long)price.Amount));

    private void Earn(int id, long amount) => _purse[id] = _purse.GetValueOrDefault(id) + amount;

    /// <summary>The weakest first, as long as there is enough.</summary>
    private void Grow()
    {
        while (true)
        {
            int hero = Troop.MinBy(id => _levels[id]);
            var price = GetPrice(hero, _levels[hero]).ToArray();
            if (!Array.TrueForAll(price, cost => _purse.GetValueOrDefault(cost.Id) >= cost.Amount)) return;
            foreach (var (id, amount) in price) Earn(id, -amount);
            _levels[hero]++;
        }
    }

    /// <summary>A day of the market, as far as the road has opened it.</summary>
    private void Wait(CampaignData stage)
    {
        Days++;
        foreach (var income in Tables.RewardRepository.GetData(stage.AutoRewardId)!.Elements)
        {
            if (income.RewardType == RewardType.Currency) Earn(income.ItemId, (long)income.ItemCount * MarketMinutesPerDay);
        }
    }
}
