/*
 * Writes the currencies, items, energies and heroes of both sides as lines of text and compares
 * the two lists as sets. The client's side is read from the running game's DataManager, the
 * server's from the player passed in. Both use the same formatters, so an empty result means that
 * all these texts agree.
 */
using Game.Shell;
using QvApiModels.Hero;

namespace Tests.Shared.Play;

/// <summary>What the client believes that the player has, against the server's books. Time brings only energy, and both count that by the same rule.</summary>
internal static class Holdings
{
    /// <summary>A line for each thing of which one side knows something else than the other.</summary>
    public static string[] Differences(LocalServer.Player player)
    {
        var data = GameService.Instance.DataManager;
        // Both sides are asked for the same ids, and zeros stay in: an energy that the client does
        // not hold counts as 0.
        int[] energies = [.. player.Call.Tables.ApCurrencyRepository.GetValues().Select(static row => row.Id)];
        // Empty stacks are left out on both sides, so one kept at zero equals one that is gone.
        string[] believed =
        [
            .. data.Inventory.GetCurrencies().Where(static currency => currency.Count > 0).Select(static currency => Currency(currency.CurrencyId, currency.Count)),
            .. data.Inventory.GetItems().Where(static item => item.Count > 0).Select(static item => Item(item.Id, item.ItemMetaId, item.Count)),
            .. energies.Select(id => Currency(id, data.Ap.GetApItem(id)?.ApCount ?? 0)),
            .. data.Hero.GetHeroInventoryUnits().Select(hero => Hero(hero, data.Hero.GetUnitPower(hero.UnitMetaId))),
        ];
        string[] booked =
        [
            .. player.Bag.CurrencyStacks.Where(static stack => stack.Value.Count > 0).Select(static stack => Currency(stack.Key, stack.Value.Count)),
            .. player.Bag.ItemStacks.Where(static stack => stack.Value.Count > 0).Select(static stack => Item(stack.Value.SlotId, stack.Key, stack.Value.Count)),
            .. energies.Select(id => Currency(id, player.Energies.Count(id))),
            .. player.Heroes.All.Select(static hero => Hero(hero, hero.BattlePower)),
        ];
        // A differing count gives two lines: with 5 at the client and 7 on the server, currency 3
        // is named once with each number.
        return [.. believed.Except(booked).Select(static line => $"The client believes in {line}"), .. booked.Except(believed).Select(static line => $"The server has booked {line}")];
    }

    private static string Currency(int id, long count) => $"currency {id}: {count}";

    private static string Item(long slot, int id, long count) => $"item {id} in slot {slot}: {count}";

    private static string Hero(HeroInventoryUnitWithCostume hero, int power) =>
        $"hero {hero.UnitMetaId} in slot {hero.Id}, in costume {hero.CostumeMetaId} of slot {hero.CostumeId}, with power {power}";
}
