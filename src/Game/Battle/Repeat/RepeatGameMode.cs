using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using QvMetaTable.Defines;

namespace Game.Battle.Repeat;

/// <summary>What battles in a row mean in a mode: on the road one stage after the other for so much energy, elsewhere the same stage so many times.</summary>
public sealed class RepeatGameMode(GameMode gameMode)
{
    public GameMode GameMode { get; } = gameMode;

    /// <summary>Energy on the road, battles elsewhere.</summary>
    public int RequestCount { get; set; }

    public bool IsRoad => GameMode == GameMode.Campaign;

    private static DataManager Data => GameService.Instance.DataManager;

    public static bool CanRepeat(GameMode mode) => mode is GameMode.Campaign or GameMode.Challenge_Tower or GameMode.Sky_Island;

    /// <summary>Whether there is energy for one battle.</summary>
    public static bool IsEnoughAp => Data.GameMode.HaveEnoughCost;

    public bool CanStart => IsEnoughAp && (!IsRoad || RequestCount >= Data.GameMode.NeedCurrencyCost);

    /// <summary>Whether another battle would be one too many.</summary>
    public bool IsOverRequestCount(int currentCount, int apUsed)
    {
        if (!IsRoad) return currentCount >= RequestCount;
        var next = GameService.Instance.MetaTableManager.CampaignRepository.Get(Data.Campaign.ClearedStage?.NextStageId ?? 0);
        return next == null || RequestCount < apUsed + next.ApCost;
    }

    /// <summary>The mode's own words: one for the road, one for the others.</summary>
    public string Text(string road, string others, params object[] values) => LocalText.GetStringFormat(IsRoad ? road : others, values);
}
