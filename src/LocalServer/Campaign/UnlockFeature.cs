using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvMetaTable.Tables;
using ContentsType = QvMetaTable.Defines.ContentsType;
using ContentsTypeApi = QvApiModels.ContentsUnlock.ContentsType;
using UnlockType = QvMetaTable.Defines.UnlockType;
using UnlockTypeApi = QvApiModels.ContentsUnlock.UnlockType;

namespace LocalServer.Campaign;

/// <summary>Which parts of the game a player's level and stages have opened.</summary>
internal sealed class UnlockFeature : IFeature
{
    public void Map(Routes routes) => routes.Map(HelperApi.ContentsInfo, Describe);

    /// <summary>What the table does not list is open.</summary>
    public static bool IsOpen(Player player, ContentsType contents) =>
        player.Call.Tables.ContentsUnlockRepository.GetValues().All(row => row.ContentsType != contents || IsOpen(player, row));

    public static void Demand(Player player, ContentsType contents) =>
        Refusal.Unless(IsOpen(player, contents), QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, $"{contents} is not open yet.");

    private static ContentsUnlockResponse Describe(Call call) => new()
    {
        contentsUnlockInfos =
        [
            .. call.Tables.ContentsUnlockRepository.GetValues().Select(row => new ContentsUnlockInfo
            {
                Id = row.Id,
                ContentsType = (ContentsTypeApi)row.ContentsType,
                UnlockType = IsOpen(call.Player, row) ? UnlockTypeApi.Unlock : UnlockTypeApi.Lock,
            }),
        ],
    };

    private static bool IsOpen(Player player, ContentsUnlockData row) => row.UnlockType == UnlockType.Condition
        ? player.Level >= row.UserLevel && player.State<CampaignState>().ClearedStageId >= row.CampaignStageId
        : row.UnlockType == UnlockType.Unlock;
}
