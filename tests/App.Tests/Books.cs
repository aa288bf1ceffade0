using QvApiModels.Common;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>What a player has, kept as the game keeps it: fetched once, and from then on only changed by what the answers say.</summary>
internal sealed class Books
{
    private readonly SortedDictionary<(TransactionItemType Type, int Id), long> _counts = [];

    public IEnumerable<string> Lines => _counts.Where(count => count.Value != 0).Select(count => $"{count.Key.Type} {count.Key.Id}: {count.Value}");

    public static async Task<Books> Fetch(Client client)
    {
        var books = new Books();
        foreach (var currency in (await client.Inventory.CurrencyListAsync()).Currencies!) books.Add(TransactionItemType.Currency, currency.CurrencyId, currency.Count);
        foreach (var item in (await client.Inventory.ListAsync()).Items!) books.Add(TransactionItemType.Item, item.ItemMetaId, item.Count);
        foreach (var hero in (await client.Hero.ListWithCostumeAsync()).Heroes!) books.Add(TransactionItemType.Hero, hero.UnitMetaId, 1);
        foreach (var helper in (await client.Helper.GetAllHelperAsync()).Helpers!) books.Add(TransactionItemType.Helper, helper.HelperId, 1);
        return books;
    }

    public long Currency(int id) => _counts.GetValueOrDefault((TransactionItemType.Currency, id));

    public long Item(int id) => _counts.GetValueOrDefault((TransactionItemType.Item, id));

    public void Apply(List<RewardItem>? consumes, params List<RewardItem>?[] acquires)
    {
        foreach (RewardItem entry in consumes ?? []) Add(entry.Type, entry.MetaId, -entry.Amount);
        foreach (RewardItem entry in acquires.SelectMany(list => list ?? [])) Add(entry.Type, entry.MetaId, entry.Amount);
    }

    private void Add(TransactionItemType type, int id, long amount)
    {
        // Energy is asked for anew, and experience and costumes stand elsewhere.
        if (type is TransactionItemType.Currency or TransactionItemType.Item or TransactionItemType.Hero or TransactionItemType.Helper)
            _counts[(type, id)] = _counts.GetValueOrDefault((type, id)) + amount;
    }
}
