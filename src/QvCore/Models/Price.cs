using QvMetaTable.Defines;

namespace QvCore.Models;

/// <summary>So much of a currency or an item, as a rule asks for it.</summary>
public readonly record struct Price(RewardType Type, int Id, long Amount)
{
    public static Price Currency(int id, long amount) => new(RewardType.Currency, id, amount);

    public static Price Item(int id, long amount) => new(RewardType.Item, id, amount);
}
