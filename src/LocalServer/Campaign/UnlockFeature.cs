using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvMetaTable.Defines;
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
                UnlockType = IsOpen(call.Player, row) ? UnlockTypeApi.Unlock : UnlockTypeApi.Lock,
            }),
        ],
    };

    /// <summary>An update may ask for more than before, and whoever is in a guild or has heroes on their way stays with them.</summary>
    private static bool IsOpen(Player player, ContentsUnlockData row) =>
        Logics.Unlocks.IsOpen(row, player.Level, player.State<CampaignState>().ClearedStageId)
        || (row.UnlockType == UnlockType.Condition && player.Tally(UseOf(row.ContentsType)) > 0);

    /// <summary>A deed that only those can have done to whom this was open.</summary>
    private static QuestObject UseOf(ContentsType contents) => contents switch
    {
        ContentsType.FleaMarket => QuestObject.FleamarketRewardCount,
        ContentsType.Store => QuestObject.ShopNormalPurchase,
        ContentsType.Outside or ContentsType.ChallengeTower => QuestObject.ChallengeTowerStageEnter,
        ContentsType.SkyIsland => QuestObject.SkyIslandStageEnter,
        ContentsType.LeagueWar => QuestObject.LeagueWarParticipation,
        ContentsType.Expedition => QuestObject.ExpeditionStart,

        // A guild talks.
        ContentsType.Guild or ContentsType.Chat => QuestObject.GuildJoin,
        _ => QuestObject.None,
    };
}
