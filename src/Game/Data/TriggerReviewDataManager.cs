using System.Text.Json;
using Game.Shell;
using QvEngine;
using QvEngine.Storage;

namespace Game.Data;

/// <summary>
/// When the player may be asked whether the game is fun: after each victory at one chosen stage. It is remembered on the device, for each
/// player by themselves.
/// </summary>
public sealed class TriggerReviewDataManager
{
    private const string TriggerStage = "Review_Popup_1";

    private static string Key => $"TriggerReview_{GameService.Instance.DataManager.User.UserId}";

    /// <summary>A stage was won. Most have no meaning here.</summary>
    public void CheckCampaignStageClearedForTriggerPopup(int stage)
    {
        if (stage <= 0 || stage != GameService.Instance.MetaTableManager.ConstantRepository.GetInt(TriggerStage)) return;
        var shown = GetSavedReviewShowDataList();
        shown.Add(new TriggerShownData(stage, Services.Util.GetCurrentTimeStampMilliseconds()));
        SaveReviewShowData(shown);
    }

    public bool IsNeedToShowTriggeredPopup() => GetSavedReviewShowDataList().Exists(static data => !data.IsShown);

    /// <summary>The question was asked; it counts for all victories so far.</summary>
    public void CheckUserSeenTriggeredPopup()
    {
        var shown = GetSavedReviewShowDataList();
        foreach (var data in shown) data.IsShown = true;
        SaveReviewShowData(shown);
    }

    private static List<TriggerShownData> GetSavedReviewShowDataList()
    {
        string text = Preferences.GetString(Key);
        try
        {
            if (text != "") return JsonSerializer.Deserialize<List<TriggerShownData>>(text) ?? [];
        }
        catch (JsonException fault)
        {
            Log.Warning($"{Key} cannot be read and begins anew: {fault.Message}");
        }

        return [];
    }

    private static void SaveReviewShowData(List<TriggerShownData> shown)
    {
        Preferences.SetString(Key, JsonSerializer.Serialize(shown));
        Preferences.Save();
    }

    /// <summary>A victory after which to ask.</summary>
    public sealed class TriggerShownData(int stageId, long checkedTime)
    {
        public int StageId { get; } = stageId;

        /// <summary>Unix milliseconds.</summary>
        public long CheckedTime { get; } = checkedTime;

        public bool IsShown { get; set; }
    }
}
