using QvApiModels.SkyIsland;
using SkyIslandData = QvMetaTable.Tables.SkyIslandData;

namespace Game.Features.Islands;

/// <content>The way on for a player who comes back from a battle on an island, which may have left meanwhile.</content>
public sealed partial class SkyIslandContent
{
    /// <summary>The stage after the one that was played, or that there is none. When the island has come anew meanwhile, its page stays open.</summary>
    public async Task OnStartConentJumpToStageAsync()
    {
        if (DataManager.SkyIsland.SkyIslandStageData is not { } played || await ReturnTo(played.Id) is not { } island) return;
        if (played.Id >= island.MaxStageId) ToastManager.ShowSystemMsgStringId("Sky_Island_Desc_End");
        else if (_detail.CanPlay(played.Id + 1)) await OnReqSkyIsland(played.Id + 1);
    }

    /// <summary>The same stage again. When the island has come anew meanwhile, it begins with its first one.</summary>
    public async Task OnStartConentJumpToStageAsyncOnRetry(int playedStageId)
    {
        if (await ReturnTo(playedStageId) is not null && _detail.CanPlay(playedStageId)) await OnReqSkyIsland(playedStageId);
    }

    /// <summary>Goes on with battles in a row. Returns whether the stage is on its way to the troop's page.</summary>
    public async Task<bool> StartSkyIslandStageRepeatMode(int playedStageId)
    {
        if (await ReturnTo(playedStageId) is null || !DataManager.SkyIsland.ClearedStages.Contains(playedStageId)) return false;
        await OnReqSkyIsland(playedStageId);
        return true;
    }

    /// <summary>Opens the map, and on it the island of a stage. Null when that is not here any more.</summary>
    private async Task<SkyIslandData?> ReturnTo(int stageId)
    {
        if (!await GetStageAsync(OpenPage)) return null;
        if (SkyIslandOpens.FindLast(open => IslandOf(open) is { } row && row.MinStageId <= stageId && stageId <= row.MaxStageId) is not { } opening) return null;
        OnSelectIsland(new SkyIslandListItem.SkyIslandListItemData(opening, 0));
        return IslandOf(opening);
    }

    private static SkyIslandData? IslandOf(SkyIslandOpen opening) => MetaTableManager.SkyIslandRepository.Get(opening.Id);
}
