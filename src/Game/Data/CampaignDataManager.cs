using QvApiModels.Campaign;
using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>How far the player has come on the road, and the troop for its next stage.</summary>
public sealed partial class CampaignDataManager : FeatureData
{
    private static readonly string[] Bosses = ["WBM1Unit", "WBM2Unit", "WBM3Unit", "WBM4Unit", "WBM5Unit"];

    /// <summary>The player has cleared a stage. Gets its id.</summary>
    public event Action<int>? ActionChangedClearedStage;

    /// <summary>The stage to play next; at the end of the road the last one. Null before the first answer.</summary>
    public CampaignData? CampaignData { get; set; }

    public Stage? ClearedStage { get; set; }

    /// <summary>Whether there is no stage left.</summary>
    public bool IsClearedMaxChapterStage { get; set; }

    /// <summary>The stage before which the player stood when they last saw the map. What was won since then is worth a show.</summary>
    public int SeenStageId { get; set; }

    public DecksResponse? UsedDecksResponse { get; set; }

    public int CurrentHelperId { get; set; }

    public DeckUpdateRequest? CurrentDeck { get; set; }

    public int CurrentStageId => CampaignData?.Id ?? 0;

    public int CurrentChapter => CampaignData?.Chapter ?? 0;

    /// <summary>The Great Lantern burns again once its wick is home from the first three chapters. On the road of the sixth it sleeps, like the whole town.</summary>
    public bool IsGreatLanternLit => IsClearedMaxChapterStage || CurrentChapter is > 3 and not 6;

    /// <summary>The place of the main boss from 1, or 0 without one.</summary>
    public int GetMainBossIndex() => Array.IndexOf(Bosses, CampaignData?.MainBoss) + 1;

    public void UpdateCampaignStage(Stage clearedStage)
    {
        bool isNews = ClearedStage != null && !ReferenceEquals(ClearedStage, clearedStage);
        ClearedStage = clearedStage;
        CampaignData = Tables.CampaignRepository.Get(clearedStage.NextStageId);
        IsClearedMaxChapterStage = CampaignData == null;
        CampaignData ??= Tables.CampaignRepository.Get(clearedStage.StageId);
        if (isNews) ActionChangedClearedStage?.Invoke(clearedStage.StageId);
    }
}
