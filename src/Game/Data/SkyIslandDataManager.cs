using System.Globalization;
using Game.Services;
using Game.Shell;
using QvApiModels.SkyIsland;
using QvEngine.Storage;
using SkyIslandData = QvMetaTable.Tables.SkyIslandData;
using SkyIslandStageData = QvMetaTable.Tables.SkyIslandStageData;

namespace Game.Data;

/// <summary>The sky islands: which are open, and what is new on them.</summary>
public sealed class SkyIslandDataManager : FeatureData
{
    public const string SkyIslandLastEnterDayKey = "SkyIslandLastEnterDay";
    public const string SkyIslandLastEnterStageListKey = "SkyIslandLastEnterStageListKey";

    public SkyIslandStageData? SkyIslandStageData { get; private set; }

    public SkyIslandData? SkyIslandData { get; private set; }

    public SkyIslandLobbyResponse? SkyIslandLobbyResponse { get; private set; }

    /// <summary>The server's time with the last answer about the stages, in Unix milliseconds.</summary>
    public long CurrentTime { get; private set; }

    public List<int> ClearedStages { get; private set; } = [];

    public List<SkyIslandOpen> SkyIslandPastOpens { get; private set; } = [];

    public List<SkyIslandOpen> SkyIslandOpens { get; private set; } = [];

    public List<CursedHero> CursedHeroes { get; private set; } = [];

    public DecksResponse? UsedDecksResponse { get; set; }

    public int CurrentDeckIndex { get; set; }

    public int CurrentHelperId { get; set; }

    public DeckUpdateRequest? CurrentDeck { get; set; }

    public int LastPlayedStage { get; set; } = -1;

    /// <summary>Whether air tickets are good for anything now: only some islands take them, and the others are paid for with the campaign's energy.</summary>
    public bool HasUseForTickets => SkyIslandLobbyResponse?.SkyIslandOpens?.Exists(static island => IsPaidInTickets(island.Id)) == true;

    /// <summary>When the island that takes air tickets leaves; null while there is none.</summary>
    public long? TicketsEndAt => SkyIslandLobbyResponse?.SkyIslandOpens?.Find(static island => IsPaidInTickets(island.Id))?.EndAt;

    private static long UserId => Managers.User.UserId;

    private static string LobbyKey => $"{SkyIslandLastEnterDayKey}_{UserId}";

    public static bool IsPaidInTickets(int islandId) => Tables.SkyIslandRepository.Get(islandId)?.ApCurrencyId == ApDataManager.AirTicketId;

    /// <param name="done">Also runs when the answer is late.</param>
    public void GetLobbyAsync(Action? done = null) => Network.SkyIsland.GetLobbyAsync(lobby =>
    {
        if (GameService.IsDestroyed) return;
        SetLobbyResponse(lobby);
        done?.Invoke();
    });

    public void OnStageRes(StageResponse response)
    {
        CurrentTime = response.CurrentTime;
        ClearedStages = response.ClearedStages ?? [];
        SkyIslandPastOpens = response.SkyIslandPastOpens ?? [];
        SkyIslandOpens = response.SkyIslandOpens ?? [];
        CursedHeroes = response.CursedHeroes ?? [];

        // An island may have come since the land outside was last asked, and is marked as new by what that answered.
        if (SkyIslandLobbyResponse is not { } lobby) return;
        lobby.SkyIslandOpens = SkyIslandOpens;
        RefreshBadge();
    }

    public void StageClearRes(StageClearResponse response) => ClearedStages = response.ClearedStages ?? [];

    public void SetSkyIslandStageData(SkyIslandStageData? row) => SkyIslandStageData = row;

    public void SetSkyIslandData(SkyIslandData? row) => SkyIslandData = row;

    public void SetLastLobbyEnter() => Remember(LobbyKey);

    public void SetLastStageListEnter(int islandId) => Remember(StageListKey(islandId));

    /// <summary>Whether the islands were reset since the player last looked at them.</summary>
    public bool ChangedResetTicket() => !Preferences.HasKey(LobbyKey) || (SkyIslandLobbyResponse?.SkyIslandResetAt is { } resetAt && IsNotAfter(LobbyKey, resetAt));

    /// <summary>Whether any open island was not looked at since it opened.</summary>
    public bool HasNewIsland() => SkyIslandLobbyResponse?.SkyIslandOpens?.Exists(IsNew) == true;

    public bool HasNewIsland(int islandId) => SkyIslandLobbyResponse?.SkyIslandOpens?.Find(island => island.Id == islandId) is { } found && IsNew(found);

    internal void SetLobbyResponse(SkyIslandLobbyResponse lobby)
    {
        SkyIslandLobbyResponse = lobby;
        RefreshBadge();
        if (lobby.SkyIslandNextEventOpenAt is { } opensAt) Device.AddSkyIslandOpenAlarm(opensAt - Util.GetCurrentTimeStampMilliseconds());
    }

    private static string StageListKey(int islandId) => $"{SkyIslandLastEnterStageListKey}_{UserId}_{islandId}";

    private static bool IsNew(SkyIslandOpen island) => !Preferences.HasKey(StageListKey(island.Id)) || IsNotAfter(StageListKey(island.Id), island.StartAt);

    /// <summary>
    /// The stored date is written and read in one form, whatever the device's. One that cannot be read is not old, and one that is yet to come was wrong.
    /// </summary>
    private static bool IsNotAfter(string key, long time) => DateTime.TryParse(Preferences.GetString(key), CultureInfo.InvariantCulture, out var seen)
        && (seen <= Util.ToUtcDateTimeMilliseconds(time) || seen > Util.GetCurrentDateTime());

    private static void Remember(string key)
    {
        Preferences.SetString(key, Util.GetCurrentDateTime().ToString(CultureInfo.InvariantCulture));
        RefreshBadge();
    }

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.SkyIsland);
}
