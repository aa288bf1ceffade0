using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvEngine.Storage;
using QvMetaTable.Defines;
using ColorType = QvMetaTable.Defines.ColorType;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;
using GuildRaidBossListData = QvMetaTable.Tables.GuildRaidBossListData;

namespace Game.Data;

/// <content>What the guild's lobby sums up, and the raid.</content>
public sealed partial class GuildDataManager
{
    public RaidResponse? RaidResponse { get; private set; }

    public DecksResponse? RaidUsedDecksResponse { get; set; }

    public GuildRaidBossListData? GuildRaidBossListData { get; private set; }

    // The boss of the next battle, and who goes against it.
    public int CurrentRaidBossListId { get; set; }

    public int CurrentRaidMonsterId { get; set; }

    public int CurrentRaidMonsterLv { get; set; }

    public int RaidCurrentHelperId { get; set; }

    public DeckUpdateRequest? RaidCurrentDeck { get; set; }

    /// <summary>Whether the player has not looked at the raid that runs.</summary>
    public bool IsNewRaid { get; private set; }

    public RaidState CurrentRaidState { get; private set; }

    public int CurrentRaidLevel { get; private set; }

    public ColorType CurrentRaidBossColorType { get; private set; } = ColorType.Blue;

    /// <summary>Until when what the lobby says holds: war and raid go on, and each day has its own puzzle. Unix milliseconds; 0 before the first answer.</summary>
    public long LobbyEndsAt { get; private set; }

    public bool IsLobbyOver => LobbyEndsAt > 0 && Util.GetTimeMs(LobbyEndsAt) <= TimeSpan.Zero;

    public static string GetDmgGaugeColor(int colorType) => (ColorType)colorType switch
    {
        ColorType.Red => "f9252a",
        ColorType.Yellow => "ffd427",
        ColorType.Green => "1dc023",
        ColorType.Blue => "00aaf8",
        ColorType.Purple => "c03cf0",
        _ => "",
    };

    /// <summary>Asks how things stand in the guild. Ends also when the request fails.</summary>
    /// <param name="done">Hears false when the player has no guild, or no way to it yet.</param>
    public async Task<GuildLobbyResponse?> GetGuildLobbyAsync(Action<bool>? done)
    {
        if (IsLocked() || !IsInGuildState())
        {
            done?.Invoke(false);
            return null;
        }

        return await Network.Guild.GetGuildLobbyAsync(lobby =>
        {
            SetGuildLobby(lobby);
            done?.Invoke(true);
        });
    }

    /// <summary>Asks before a battle whether somebody else fights the boss already. The player may join all the same.</summary>
    public void OnReqGuildRaidStateAsync(Action? confirmDone)
    {
        if (!IsInGuildState() || GuildAndUser?.GuildId is not > 0) return;
        Network.Guild.GetRaidStateAsync(GuildAndUser.GuildId.Value, state =>
        {
            if (state.Attacked) GameService.Instance.PopupManager.OpenMessagePopup_ConfirmCancel(LocalText.GetString("Guild_Raid_Notice_Concurrent_Battle"), confirmDone);
            else confirmDone?.Invoke();
        });
    }

    public void SetRaidLobbyResponse(GuildRaidLobby? response)
    {
        SetCurrentRaid(response?.Raid);
        IsNewRaid = response?.Raid is { } raid && !Preferences.HasKey(NewRaidKey(raid));
        if (response?.Raid is { } next) Device.AddGuildRaidOpenAlarm(next.EndTime - Util.GetCurrentTimeStampMilliseconds());
    }

    public void SetCurrentRaid(Raid? raid)
    {
        (CurrentRaidState, CurrentRaidLevel) = (raid?.State ?? RaidState.Undefined, raid?.RaidBossLevel ?? 0);
        if (raid is null) CurrentRaidBossColorType = ColorType.Blue;
        else if (Tables.GuildRaidBossRepository.GetData(raid.RaidBossId, raid.MonsterId) is { } boss && Tables.MonsterRepository.Get(boss.MonsterId) is { } monster)
            CurrentRaidBossColorType = monster.ColorType;
    }

    /// <summary>The player looks at the raid.</summary>
    public void SaveNewGuildRaid()
    {
        if (RaidResponse?.Raid is not { } raid || Preferences.HasKey(NewRaidKey(raid))) return;
        Preferences.SetInt(NewRaidKey(raid), 1);
        IsNewRaid = false;
        RefreshBadge();
    }

    public void SetRaidResponse(RaidResponse? response)
    {
        RaidResponse = response;
        if (response is null) return;
        GuildRaidBossListData = response.Raid is { } raid ? Tables.GuildRaidBossListRepository.Get(raid.RaidBossId) : null;
        response.DamageRanks = response.DamageRanks?.OrderBy(static rank => rank.Order).ToList();
        response.RecentHistories = response.RecentHistories?.OrderByDescending(static day => day.Key)
            .ToDictionary(static day => day.Key, static day => day.Value.OrderByDescending(static entry => entry.CreatedAt).ToList());
    }

    /// <summary>The boss as the player's battle finds him: others of the guild may have struck since the raid was looked at.</summary>
    public void SetRaidBoss(GuildRaidBoss? boss)
    {
        if (boss is null || RaidResponse?.Raid is not { } raid) return;
        (raid.MonsterId, raid.MonsterLevel, raid.RaidBossLevel) = (boss.MonsterId, boss.MonsterLevel, boss.RaidBossLevel);
        (raid.CurrentHp, raid.MaxHp, raid.AdditiveDamageF2) = (boss.CurrentHp, boss.MaxHp, boss.AdditiveDamageF2);
    }

    /// <summary>Until no new battle may begin. Below zero afterwards.</summary>
    public TimeSpan GetRaidUserResultTime() => RaidResponse?.Raid is null
        ? TimeSpan.Zero
        : GetRaidResultTime() - Minutes(ConstantKeys.GuildRaid_Admission_Restriction_Minute);

    public TimeSpan GetRaidResultTime() => RaidResponse?.Raid is { } raid ? Util.GetTimeMs(raid.ResultTime) : TimeSpan.Zero;

    public TimeSpan GetRaidEndTime() => RaidResponse?.Raid is { } raid ? Util.GetTimeMs(raid.EndTime) : TimeSpan.Zero;

    private static bool IsLocked() => !Managers.ContentUnlock.IsOpen(ContentsType.Guild);

    private static string NewRaidKey(Raid raid) => $"NewGuildRaidLabel_{Managers.User.UserId}_{raid.ResultTime}";

    private static TimeSpan Minutes(string constant) => TimeSpan.FromMinutes(Tables.ConstantRepository.GetInt(constant));

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.Guild);

    private void SetGuildLobby(GuildLobbyResponse lobby)
    {
        LobbyEndsAt = Util.GetNextDayTimeStampMilliseconds();
        if (lobby.GuildWar is { EndTime: > 0 } war) LobbyEndsAt = Math.Min(LobbyEndsAt, war.EndTime);
        if (lobby.GuildRaid?.Raid is { State: RaidState.Open } raid) LobbyEndsAt = Math.Min(LobbyEndsAt, raid.ResultTime);
        AttendanceGameData.OnRecvGuildLobbyResponse(lobby.GuildAttendance);
        SetRaidLobbyResponse(lobby.GuildRaid);
        SetWarLobbyResponse(lobby.GuildWar);
        RefreshBadge();
    }
}
