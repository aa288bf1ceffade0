using QvApiModels.Common;

namespace LocalServer.Storage;

/// <summary>Holds what the players have against the ledger. Energies are left out: time brings them without a line.</summary>
internal static class Audit
{
    public static List<string> Differences(Call call) =>
        [.. call.Every<Account>().SelectMany(account => Differences(call.FindPlayer(account.Id)!))];

    private static IEnumerable<string> Differences(Player player)
    {
        List<(TransactionItemType Type, int Id, long Count)> held =
        [
            .. player.Bag.CurrencyStacks.Select(stack => (TransactionItemType.Currency, stack.Key, stack.Value.Count)),
            .. player.Bag.ItemStacks.Select(stack => (TransactionItemType.Item, stack.Key, stack.Value.Count)),
            .. player.Heroes.OwnedUnitIds.CountBy(id => id).Select(hero => (TransactionItemType.Hero, hero.Key, (long)hero.Value)),
            .. player.Heroes.OwnedHelperIds.CountBy(id => id).Select(helper => (TransactionItemType.Helper, helper.Key, (long)helper.Value)),
        ];
        List<(TransactionItemType Type, int Id, long Count)> booked =
        [
            .. player.Call.Realm.Database.ReadBalances(player.Id).Select(line => (Type: (TransactionItemType)line.Type, line.Id, line.Sum))
                .Where(line => line.Type is TransactionItemType.Currency or TransactionItemType.Item or TransactionItemType.Hero or TransactionItemType.Helper),
        ];
        return held.Except(booked).Select(entry => $"Player {player.Id} holds {entry}, which the ledger does not say.")
            .Concat(booked.Except(held).Select(entry => $"The ledger says {entry}, which player {player.Id} does not hold."))
            .Concat(held.Where(entry => entry.Count < 0).Select(entry => $"Player {player.Id} holds less than nothing: {entry}."));
    }
}
