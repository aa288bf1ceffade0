using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.Tavern.Enums;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Tavern;

/// <summary>What a draw has brought: somebody new, or what somebody leaves who was here before.</summary>
public sealed class TavernReward(TavernReward.ViewType kind, RewardListItem.RewardListItemData? reward) : ListItem.ListItemData
{
    public enum ViewType
    {
        SoulStone,
        Hero,
        Mileage,
        Helper,
        LegendPiece,
        Item,
    }

    public ViewType Kind => kind;

    public RewardListItem.RewardListItemData? Reward => reward;

    /// <summary>The hero who came, new or not.</summary>
    public UnitData? Unit { get; init; }

    /// <summary>The helper who was here before.</summary>
    public HelperData? Helper { get; init; }

    /// <summary>Coins for those pieces of a draw that its legend needed no more.</summary>
    public bool IsRest { get; private set; }

    public bool IsNew => kind is ViewType.Hero or ViewType.Helper;

    /// <summary>How many soul stones the player has won of this hero, and how many are of use.</summary>
    public long SoulStones { get; init; }

    public long MostSoulStones { get; init; }

    /// <summary>What is paid for somebody of whom there is enough, and in which money.</summary>
    public long Mileage { get; init; }

    public int MileageCurrencyId { get; init; }

    /// <summary>The light in which the result of a legend's draw stands.</summary>
    public GachaGrade Grade { get; private set; }

    /// <summary>The guests of a hero draw, in the server's order: one for each hero and for each soul stone that somebody left.</summary>
    public static List<TavernReward> OfHeroes(List<RewardItem>? gained)
    {
        var guests = new List<TavernReward>();
        var units = Tables.UnitRepository;
        foreach (var reward in gained ?? [])
            if (reward.Type == TransactionItemType.Hero && units.Get(reward.MetaId) is { } unit)
                guests.Add(new TavernReward(ViewType.Hero, UIUtils.GetReward(reward)) { Index = guests.Count, Unit = unit });
            else if (reward.ReasonType == TransactionItemType.Hero && units.Get(reward.ReasonMetaId) is { } known) AddKnown(guests, reward, known);
        return guests;
    }

    /// <summary>What a helper draw has brought, with those who are new at the end.</summary>
    public static List<TavernReward> OfHelpers(List<RewardItem>? gained)
    {
        var results = new List<TavernReward>();
        foreach (var reward in gained ?? [])
            if (reward.Type == TransactionItemType.Helper) results.Add(new TavernReward(ViewType.Helper, UIUtils.GetReward(reward)) { Index = results.Count });
            else if (reward.ReasonType == TransactionItemType.Helper && Tables.HelperRepository.Get(reward.ReasonMetaId) is { Value: > 0 } helper)
                for (long left = reward.Amount / helper.Value; left > 0; left--)
                    results.Add(new TavernReward(ViewType.Mileage, UIUtils.GetRewardData(RewardListItem.RewardType.HelperPortrait, helper.Id, 1, 0, TransactionItemType.None, 0))
                    {
                        Index = results.Count,
                        Helper = helper,
                        Mileage = helper.Value,
                        MileageCurrencyId = reward.MetaId,
                    });
            else if (UIUtils.GetReward(reward) is { } thing) results.Add(new TavernReward(ViewType.Item, thing) { Index = results.Count });
        results = [.. results.OrderBy(static result => result.IsNew)];
        for (int i = 0; i < results.Count; i++) results[i].Index = i;
        return results;
    }

    /// <summary>What fell from the sky, each in the light of its grade. A legend who is here already leaves pieces of another.</summary>
    public static List<TavernReward> OfLegends(List<RewardItem>? gained, List<LegendGachaGrade>? grades)
    {
        var results = new List<TavernReward>();
        RewardItem? last = null;
        foreach (var reward in gained ?? [])
        {
            if (reward.Type == TransactionItemType.HeroCostume) continue;
            if (reward.Type != TransactionItemType.Hero && reward.ReasonType == TransactionItemType.Hero && Tables.UnitRepository.Get(reward.ReasonMetaId) is { } known)
                AddLeft(results, reward, known, GradeAt);
            else
                results.Add(new TavernReward(reward.Type == TransactionItemType.Hero ? ViewType.Hero : ViewType.Item, UIUtils.GetReward(reward))
                {
                    Index = results.Count,
                    Grade = GradeAt(results.Count),
                    Unit = reward.Type == TransactionItemType.Hero ? Tables.UnitRepository.Get(reward.MetaId) : null,
                });
            if (reward is { Type: TransactionItemType.Currency, ReasonMetaId: not 0 and var reason }
                && last is { Type: TransactionItemType.Item } pieces && (reason == pieces.MetaId || reason == pieces.ReasonMetaId))
                results[^1].IsRest = true;
            last = reward;
        }

        return results;

        GachaGrade GradeAt(int index) => UIUtils.ToEnum<GachaGrade>(grades?.ElementAtOrDefault(index).ToString());
    }

    /// <summary>
    /// The guests in a new order. Whoever comes several times keeps theirs: first they are new, then they leave stone after stone, and money when
    /// there are enough of those.
    /// </summary>
    public static List<TavernReward> Mix(IReadOnlyList<TavernReward> guests)
    {
        TavernReward[] mixed = [.. guests];
        Util.Shuffle(mixed);
        foreach (var copies in guests.Where(static guest => guest.Unit != null).GroupBy(static guest => guest.Unit))
        {
            var inTurn = new Queue<TavernReward>(copies.OrderByDescending(static copy => copy.IsNew).ThenBy(static copy => copy.Mileage).ThenBy(static copy => copy.SoulStones));
            for (int i = 0; i < mixed.Length; i++)
                if (mixed[i].Unit == copies.Key) mixed[i] = inTurn.Dequeue();
        }

        return [.. mixed];
    }

    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    private static void AddLeft(List<TavernReward> results, RewardItem reward, UnitData unit, Func<int, GachaGrade> gradeAt)
    {
        if (reward.MetaId != unit.LegendPieceId)
        {
            int before = results.Count;
            AddKnown(results, reward, unit);
            for (int i = before; i < results.Count; i++) results[i].Grade = gradeAt(i);
            return;
        }

        var grade = gradeAt(results.Count);
        int step = Math.Max(Tables.ItemRepository.Get(unit.LegendPieceId)?.LegendPieceCount ?? 1, 1);
        for (long left = reward.Amount; left > 0; left -= step)
            results.Add(new TavernReward(
                ViewType.LegendPiece, UIUtils.GetRewardData(RewardListItem.RewardType.Item, unit.LegendPieceId, (int)Math.Min(left, step), 0, TransactionItemType.None, 0))
            {
                Index = results.Count,
                Grade = grade,
                Unit = unit,
            });
    }

    /// <summary>Soul stones of which the player has enough become mileage. An answer counts them together.</summary>
    private static void AddKnown(List<TavernReward> guests, RewardItem reward, UnitData unit)
    {
        if (unit.SoulStoneId == 0)
        {
            AddPaidLegend(guests, reward, unit);
            return;
        }

        long most = Tables.ConstantRepository.GetInt($"MaxSoulStoneCount_{unit.BirthGrade}");
        bool isMileage = reward.Type == TransactionItemType.Currency;
        int worth = isMileage ? Tables.ItemRepository.Get(unit.SoulStoneId)?.Value ?? 0 : 1;
        long count = worth > 0 ? reward.Amount / worth : 0;
        for (long i = 1; i <= count; i++)
            guests.Add(new TavernReward(
                isMileage ? ViewType.Mileage : ViewType.SoulStone, UIUtils.GetRewardData(RewardListItem.RewardType.Item, unit.SoulStoneId, 1, 0, TransactionItemType.None, 0))
            {
                Index = guests.Count,
                Unit = unit,
                SoulStones = isMileage ? most : reward.TotalAcquiredCount - count + i,
                MostSoulStones = most,
                Mileage = isMileage ? worth : 0,
                MileageCurrencyId = isMileage ? reward.MetaId : 0,
            });
    }

    /// <summary>A legend who has all promotions leaves coins for all the pieces in their hands, or for those that are too many.</summary>
    private static void AddPaidLegend(List<TavernReward> guests, RewardItem reward, UnitData unit) =>
        guests.Add(new TavernReward(ViewType.Mileage, UIUtils.GetRewardData(RewardListItem.RewardType.Item, unit.LegendPieceId, 1, 0, TransactionItemType.None, 0))
        {
            Index = guests.Count,
            Unit = unit,
            Mileage = reward.Amount,
            MileageCurrencyId = reward.MetaId,
        });
}
