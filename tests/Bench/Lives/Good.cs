/*
 * Lists the goods whose coming and going is followed, each as a type of transaction and a range of
 * ids. Diary sorts its ledger by them, Chart prints them in the order of the list, and Incomes
 * picks some by name.
 */
using QvApiModels.Common;

namespace Bench.Lives;

/// <summary>Something that is earned and spent: a currency, or a family of items.</summary>
/// <param name="Name">As content/World.md calls it.</param>
/// <param name="Dearest">What the dearest thing costs for which one saves it up.</param>
internal sealed record Good(string Name, TransactionItemType Type, int FirstId, int LastId, int Dearest = 0)
{
    /// <summary>
    /// Neighbouring ids, so that one range counts both as the same good.
    /// </summary>
    private const int BoughtDiamonds = 9100004, FreeDiamonds = 9100005;

    /// <summary>
    /// Incomes finds its goods by these exact names and throws if one is missing, so a name has to
    /// change in both places.
    /// </summary>
    public static IReadOnlyList<Good> All { get; } =
    [
        Currency("gold", 0), Currency("glim dust", 1), Currency("soul dust", 3),
        new("diamonds", TransactionItemType.Currency, BoughtDiamonds, FreeDiamonds),
        Currency("hero tickets", 16), Currency("guest tickets", 10), Currency("helper tickets", 17), Currency("legend tickets", 18), Currency("mileage", 20, 2400),
        new("skill books", TransactionItemType.Item, 9200001, 9200004), new("soul stones", TransactionItemType.Item, 9301000, 9301999),
        new("legend pieces", TransactionItemType.Item, 9311000, 9311999),
        Currency("ore", 21), Currency("ingots", 22), Currency("whetstones", 23), Currency("passive stones", 24, 50),
        Currency("friendship", 6, 160), Currency("parade tokens", 7, 5400), Currency("league coins", 8, 2400), Currency("guild coins", 9), Currency("expedition", 11),
        Currency("coupons", 12, 600), Currency("ancient coins", 13, 300), Currency("event coins", 15),
        new("energy", TransactionItemType.Ap, 9110000, 9110000),
    ];

    /// <summary>
    /// Both ends belong to the range. The type is not looked at, so Diary compares it separately.
    /// </summary>
    public bool Holds(int id) => id >= FirstId && id <= LastId;

    /// <summary>
    /// The number is added to 9100000 and the range holds that one id: mileage, 20, is 9100020.
    /// </summary>
    private static Good Currency(string name, int number, int dearest = 0) => new(name, TransactionItemType.Currency, 9100000 + number, 9100000 + number, dearest);
}
