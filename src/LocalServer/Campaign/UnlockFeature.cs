using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using ContentsType = QvMetaTable.Defines.ContentsType;
using ContentsTypeApi = QvApiModels.ContentsUnlock.ContentsType;
using UnlockTypeApi = QvApiModels.ContentsUnlock.UnlockType;

namespace LocalServer.Campaign;

/// <summary>Which parts of the game a player's level and stages have opened.</summary>
internal sealed class UnlockFeature : IFeature
{
    public void Map(Routes routes) => routes.Map(HelperApi.ContentsInfo, Describe);

    public static bool IsOpen(Player player, ContentsType contents) =>
        Logics.Unlocks.IsOpen(player.Call.Tables.ContentsUnlockRepository, contents, player.Level, player.State<CampaignState>().ClearedStageId);

    /// <summary>For <see cref="Hosting.Route.Needs"/>, where such conditions stand.</summary>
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
                UnlockType = Logics.Unlocks.IsOpen(row, call.Player.Level, call.Player.State<CampaignState>().ClearedStageId) ? UnlockTypeApi.Unlock : UnlockTypeApi.Lock,
            }),
        ],
    };
}
