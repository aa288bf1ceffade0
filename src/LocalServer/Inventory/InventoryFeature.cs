using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory;

namespace LocalServer.Inventory;

/// <summary>Tells a player what they have.</summary>
internal sealed class InventoryFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(InventoryApi.List, ListItems);
        routes.Map(InventoryApi.GetItem, GetItem);
        routes.Map(InventoryApi.CurrencyList, ListCurrencies);
        routes.Map(InventoryApi.CurrencyCount, CountCurrency);
        routes.Map(InventoryApi.CurrentAp, ListEnergies);
        routes.Map(InventoryApi.CurrentMonoAp, GetEnergy);
    }

    private static ListResponse ListItems(Call call) =>
        new() { Items = [.. call.Player.Bag.ItemStacks.Where(stack => stack.Value.Count > 0).Select(stack => Describe(call, stack.Key, stack.Value))] };

    private static ListResponse.InventoryItem GetItem(Call call)
    {
        int id = call.Path<int>(0);
        Refusal.If(call.Tables.ItemRepository.Get(id) == null, QvErrorCode.ECI_ITEM_META_NOT_FOUND);
        return Describe(call, id, call.Player.Bag.ItemStacks.GetValueOrDefault(id) ?? throw new Refusal(QvErrorCode.ECI_ITEM_NOT_FOUND_IN_INVENTORY));
    }

    private static ListResponse.InventoryItem Describe(Call call, int id, Stack stack) => new()
    {
        Id = stack.SlotId,
        ItemType = (int?)call.Tables.ItemRepository.Get(id)?.Category ?? 0,
        ItemMetaId = id,
        Count = stack.Count,
        CreatedAt = Calendar.DateOf(stack.CreatedAt),
        UpdatedAt = Calendar.DateOf(stack.UpdatedAt),
    };

    private static CurrencyResponse ListCurrencies(Call call) => new()
    {
        Currencies =
        [
            .. call.Player.Bag.CurrencyStacks.Where(stack => stack.Value.Count > 0).Select(stack => new CurrencyResponse.InventoryCurrency
            {
                Id = stack.Value.SlotId,
                CurrencyId = stack.Key,
                Count = stack.Value.Count,
                CreatedAt = Calendar.DateOf(stack.Value.CreatedAt),
                UpdatedAt = Calendar.DateOf(stack.Value.UpdatedAt),
            }),
        ],
    };

    private static long CountCurrency(Call call)
    {
        int id = call.Path<int>(0);
        Refusal.If(call.Tables.CurrencyRepository.Get(id) == null, QvErrorCode.ECI_INVALID_META_ID);
        return call.Tables.ApCurrencyRepository.Get(id) != null ? call.Player.Energies.Count(id) : call.Player.Bag.Currency(id);
    }

    private static ApResponse ListEnergies(Call call) =>
        new() { ApItems = [.. call.Tables.ApCurrencyRepository.GetValues().Select(row => call.Player.Energies.Describe(row.Id))], CurrentTime = call.NowMs };

    private static MonoApResponse GetEnergy(Call call)
    {
        int id = call.Query<int>("apCurrencyId");
        Refusal.If(call.Tables.ApCurrencyRepository.Get(id) == null, QvErrorCode.ECI_INVALID_META_ID);
        return new MonoApResponse { ApItem = call.Player.Energies.Describe(id), CurrentTime = call.NowMs };
    }
}
