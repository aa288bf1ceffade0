using QvApiModels.Common;
using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;

namespace LocalServer.Inventory;

/// <summary>So much of one thing: a price, or a part of a reward.</summary>
internal readonly record struct Goods(TransactionItemType Type, int Id, long Count)
{
    /// <summary>Also right for the ids of energies and of the player's experience, which tables name as currencies.</summary>
    public static Goods Currency(int id, long count) => new(TransactionItemType.Currency, id, count);

    public static Goods Item(int id, long count) => new(TransactionItemType.Item, id, count);

    public static Goods Energy(int id, long count) => new(TransactionItemType.Ap, id, count);

    public static Goods UserExp(long count) => new(TransactionItemType.UserExp, Currencies.UserExp, count);

    public static Goods Hero(int unitId, long count = 1) => new(TransactionItemType.Hero, unitId, count);

    public static Goods Helper(int id, long count = 1) => new(TransactionItemType.Helper, id, count);

    public static Goods Costume(int id, long count = 1) => new(TransactionItemType.HeroCostume, id, count);

    public static Goods Of(RewardType type, int id, long count) => type switch
    {
        RewardType.Currency => Currency(id, count),
        RewardType.Item => Item(id, count),
        RewardType.Hero => Hero(id, count),
        RewardType.UserExp => UserExp(count),
        RewardType.Helper => Helper(id, count),
        RewardType.HeroCostume => Costume(id, count),
        _ => throw new InvalidDataException($"{type} {id} is nothing that can be given."),
    };

    public static Goods Of(Price price) => Of(price.Type, price.Id, price.Amount);

    /// <summary>What lies in a box. Flags, titles and frames are given as their items.</summary>
    public static Goods Of(ConsumableSelectType type, int id, long count) => type switch
    {
        ConsumableSelectType.Hero => Hero(id, count),
        ConsumableSelectType.Currency => Currency(id, count),
        ConsumableSelectType.Helper => Helper(id, count),
        ConsumableSelectType.HeroCostume => Costume(id, count),
        _ => Item(id, count),
    };

    public static Goods Of(ProductType type, int id, long count) => type switch
    {
        ProductType.Currency => Currency(id, count),
        ProductType.Item => Item(id, count),
        ProductType.Helper => Helper(id, count),
        ProductType.AP => Energy(id, count),
        ProductType.Hero => Hero(id, count),
        ProductType.HeroCostume => Costume(id, count),
        _ => throw new InvalidDataException($"{type} {id} is nothing that can be given."),
    };

    /// <summary>What a row of reward_data holds; 0 holds nothing.</summary>
    public static List<Goods> OfReward(MetaTableService tables, int rewardId, long times = 1)
    {
        if (rewardId == 0) return [];
        var reward = tables.RewardRepository.GetData(rewardId) ?? throw new KeyNotFoundException($"reward_data has no row {rewardId}.");
        return [.. reward.Elements.Select(entry => Of(entry.RewardType, entry.ItemId, checked(entry.ItemCount * times)))];
    }

    /// <summary>Whether the tables have it, as far as it has a row at all.</summary>
    public bool IsKnown(MetaTableService tables) => Type switch
    {
        TransactionItemType.Currency => Id == Currencies.Diamonds || tables.CurrencyRepository.Get(Id) != null,
        TransactionItemType.Item => tables.ItemRepository.Get(Id) != null,
        TransactionItemType.Ap => tables.ApCurrencyRepository.Get(Id) != null,
        TransactionItemType.Hero => tables.UnitRepository.Get(Id) != null,
        TransactionItemType.Helper => tables.HelperRepository.Get(Id) != null,
        TransactionItemType.HeroCostume => tables.UnitCostumeRepository.Get(Id) != null,
        _ => true,
    };

    /// <summary>How it is shown before it is given: in a mail, a mission or a list of prizes.</summary>
    public RewardItem Preview() => new() { Type = Type, MetaId = Id, Amount = Count };

    /// <summary>Equal things put together, with energies and experience told apart from currencies. Heroes and helpers stay in their order.</summary>
    public static List<Goods> Sorted(MetaTableService tables, IEnumerable<Goods> all)
    {
        var sorted = new List<Goods>();
        foreach (Goods given in all)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(given.Count);
            if (given.Count == 0) continue;
            Goods goods = given.Type != TransactionItemType.Currency ? given
                : given.Id == Currencies.UserExp ? UserExp(given.Count)
                : tables.ApCurrencyRepository.Get(given.Id) != null ? Energy(given.Id, given.Count)
                : given;
            bool stacks = goods.Type is not (TransactionItemType.Hero or TransactionItemType.Helper or TransactionItemType.HeroCostume);
            int same = stacks ? sorted.FindIndex(other => other.Type == goods.Type && other.Id == goods.Id) : -1;
            if (same < 0) sorted.Add(goods);
            else sorted[same] = goods with { Count = checked(goods.Count + sorted[same].Count) };
        }

        return sorted;
    }
}
