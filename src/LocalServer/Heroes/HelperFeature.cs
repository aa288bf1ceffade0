using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Helper;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Helpers and their boosts. A boost is an item of the bag; a helper carries so many of each into one battle.</summary>
internal sealed class HelperFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.GetAllHelper, call => new AllHelperResponse { Helpers = [.. call.Player.Heroes.Helpers.Select(id => Describe(call, id))] });
        routes.Map(HelperApi.GetHelper, call => new HelperResponse { Helper = Describe(call, call.Path<int>(0)) });
        routes.Map(HelperApi.UseSupplies, UseSupplies);
    }

    private static Helper Describe(Call call, int helperId) =>
        new() { HelperId = helperId, SupplyCounts = [.. SlotsOf(call, helperId).Select(slot => Left(call, slot, used: 0))] };

    private static UseSuppliesResponse UseSupplies(Call call, UseSuppliesRequest request)
    {
        Refusal.Unless(request.ConsumeTrace?.Records is { Count: > 0 } uses && !uses.Contains(null!), QvErrorCode.ECH_HELPER_WRONG_SUPPLY_COUNT);
        var answer = new UseSuppliesResponse { Changes = [], RemainResults = [], Consumes = [] };
        foreach (ConsumeLog use in request.ConsumeTrace!.Records!)
        {
            HelperData.Boost slot = SlotsOf(call, use.HelperId).ElementAtOrDefault(use.Slot) ?? throw new Refusal(QvErrorCode.ECH_HELPER_WRONG_SLOT_INDEX);
            Refusal.If(use.Index < 1 || use.Index > slot.Capacity, QvErrorCode.ECH_HELPER_WRONG_SUPPLY_COUNT);
            List<RewardItem> paid = call.Player.Pay(TransactionReason.HelperItemUse, QvErrorCode.ECH_HELPER_SUPPLY_CONSUME_FAIL, Goods.Item(ItemOf(call, slot), 1));
            call.Player.Did(QuestObject.UseBooster, 1, slot.Id);
            answer.Consumes.AddRange(paid);
            answer.Changes.Add(new ConsumeResult { HelperId = use.HelperId, Slot = use.Slot, Count = 1 });
            answer.RemainResults.Add(new RemainResult { HelperId = use.HelperId, Slot = use.Slot, Count = Left(call, slot, use.Index) });
        }

        return answer;
    }

    private static HelperData.Boost[] SlotsOf(Call call, int helperId) =>
        call.Player.Heroes.HasHelper(helperId) ? call.Tables.HelperRepository.GetOrThrow(helperId).Boosts : throw new Refusal(QvErrorCode.ECH_HELPER_NOT_EXIST);

    private static int ItemOf(Call call, HelperData.Boost slot) => call.Tables.BoostRepository.GetOrThrow(slot.Id).ItemId;

    private static int Left(Call call, HelperData.Boost slot, int used) => (int)Math.Min(slot.Capacity - used, call.Player.Bag.Item(ItemOf(call, slot)));
}
