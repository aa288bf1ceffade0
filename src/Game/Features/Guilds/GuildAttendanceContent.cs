using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using AttendanceIngameData = Game.Data.GuildDataManager.AttendanceIngameData;

namespace Game.Features.Guilds;

/// <summary>
/// The guild's daily puzzle. Each move goes to the server with all moves of the day, and counts once the server has played them again. The
/// same replay runs here, so that a board that shows something else is noticed.
/// </summary>
public sealed partial class GuildAttendanceContent : ContentBase
{
    private AttendanceSeedResponse _day = new();
    private bool _isVisiting;

    /// <summary>The hall, in which the table stands.</summary>
    public GuildPage? Page { get; set; }

    /// <summary>What the board has shown so far.</summary>
    public AttendanceIngameData ViewData { get; private set; } = new();

    /// <summary>The day's moves.</summary>
    public List<InGameStep> Steps { get; private set; } = [];

    /// <summary>What the moves are worth by the rules.</summary>
    private static AttendanceIngameData GameData => DataManager.Guild.AttendanceGameData;

    /// <summary>Shows what a day has earned that the player did not finish. It has gone to the postbox.</summary>
    public static void ShowAttendanceRewardPopupIfnotReceived() => NetworkHandler.InBackground(static () => NetworkHandler.Guild.GetAttendanceRewardLogAsync(static log =>
    {
        DataManager.Guild.AttendanceRewardLogResponse = log;
        if (log.Read || log.RewardItems is not { Count: > 0 }) return;
        PopupManager.OpenRewardPopupWithMessage(
            LocalText.GetString("Guild_Attendance_Yesterday"),
            LocalText.GetString("Guild_Attendance_Posted"),
            UIUtils.GetRewardList(log.RewardItems),
            static () => NetworkHandler.InBackground(static () => NetworkHandler.Guild.ReadAttendanceRewardLogAsync(null)));
    }));

    public override void OnStartContent()
    {
        ClearData();
        NetworkHandler.Guild.GetAttendanceSeedAsync(day =>
        {
            DataManager.Guild.OnRecvGuildAttendanceSeedAsyncResponse(day);
            if (Page != null && Page.IsOpened) Open(day);
        });
    }

    /// <summary>Forgets the run that was shown last. Whether the day is paid stays.</summary>
    public static void ClearData() => DataManager.Guild.ClearAttendanceGameData();

    public override void OnEndContent()
    {
        if (!_isVisiting) return;
        _isVisiting = false;
        if (Page != null) Page.ToLobbyMode();
    }

    /// <summary>The player has moved.</summary>
    /// <param name="accepted">Runs when the server has taken the move.</param>
    public void SendGuildAttendMarkPuzzleStep(InGameStep step, Action accepted)
    {
        Steps.Add(step);
        var result = Simulate();
        if (result.RemainCount <= 0) GameData.SetGameComplete();
        var log = new InGameVerificationLog { Seed = _day.Seed, Steps = Steps, BlockDestroyCount = result.DestroyBlocks };
        NetworkHandler.Guild.MarkAttendanceStepAsync(log, _ => accepted(), _ => LeaveAfterRefusal());
        if (result.HasError)
            ReportFault($"GuildAttendance Error : Verifier has Error\n                            |Error {result.ErrorCode}| note {result.Note} | message {result.Message}");
    }

    /// <summary>Once the day's earlier moves are on the board again.</summary>
    public void CheckInitialData()
    {
        Simulate();
        CheckData();
    }

    /// <summary>Notes a board that has shown something else than the rules say. Nothing is corrected: the server counts by the rules.</summary>
    public void CheckData()
    {
        if ((GameData.DestroyBlocks, GameData.RemainCount) == (ViewData.DestroyBlocks, ViewData.RemainCount)) return;
        ReportFault("GuildAttendance Error : Simulated result different"
            + $"\n                            Simulated |Block {GameData.DestroyBlocks}| Remain {GameData.RemainCount}"
            + $"\n                            Rendered  |Block {ViewData.DestroyBlocks}| Remain {ViewData.RemainCount}");
    }

    /// <summary>Fetches what the day has earned, if it is over and nobody has fetched it. Answers whether the player got it.</summary>
    public async Task<bool> RequestGuildAttendRewardIfNeeded()
    {
        if (GameData.RemainCount > 0 || GameData.Rewarded) return false;
        if (await NetworkHandler.Guild.GetAttendanceRewardAsync(null) is not { } reward) return false;
        DataManager.Guild.AttendanceRewardResponse = reward;
        GameData.SetRewarded();
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, reward.ClearReward);
        DataManager.Badge.SetData(BadgeDataManager.Category.Guild);

        // Whoever is back in the hall sees by the sign over the table that the day is done.
        if (!_isVisiting && Page != null && Page.IsOpened) Page.ToLobbyMode();
        return true;
    }

    /// <summary>Shows the reward, and leads back to the hall.</summary>
    public void ShowReward()
    {
        if (DataManager.Guild.AttendanceRewardResponse?.ClearReward is { Count: > 0 } reward) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(reward), OnEndContent);
    }

    private static void ReportFault(string text) => GameService.Instance.PlatformService.CrashlyticsLogException(text);

    internal void Open(AttendanceSeedResponse day)
    {
        _day = day;
        Steps = [.. day.Steps ?? []];

        // The hall may still show yesterday's.
        if (Steps.Count == 0 && day.RemainCount > 0) GameData.Rewarded = false;
        ViewData = new AttendanceIngameData { Seed = day.Seed, RemainCount = day.RemainCount, Completed = day.RemainCount < 1, Rewarded = GameData.Rewarded };
        PerFromRewardPerBlockListItemData();
        _isVisiting = true;
        Page!.ToAttendMode(this);
    }

    private Result Simulate()
    {
        var result = new GuildAttendanceSimulator().SimulateAndGetResult(_day.Seed, _day.RemainCount, Steps);
        (GameData.DestroyBlocks, GameData.RemainCount) = (result.DestroyBlocks, result.RemainCount);
        return result;
    }

    private void LeaveAfterRefusal()
    {
        OnEndContent();
        _ = OfScene<GuildContent>().LeaveUnlessMember();
    }
}
