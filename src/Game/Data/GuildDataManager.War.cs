using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Guild.War;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Deck = QvApiModels.Guild.Deck;

namespace Game.Data;

/// <content>The guild war: the field, both teams, and the battle that the player prepares.</content>
public sealed partial class GuildDataManager
{
    private readonly Rivals _warRivals = new();
    private List<long> _usedHeroes = [];
    private WarAttackerDecksResponse? _attackerDecks;
    private WarDefenderDecksResponse? _defenderDecks;

    /// <summary>The field is known anew.</summary>
    public event Action? ActionWarBattleField;

    public enum WarDeckSetupMode
    {
        /// <summary>The teams that defend.</summary>
        EditMode,

        /// <summary>Those that attack.</summary>
        DeckSetupMode,
    }

    public enum WarPosition
    {
        PlayerTeam,
        OpponentTeam,
    }

    public WarDeckSetupMode DeckSetupMode { get; set; }

    /// <summary>The scenery: day, then night.</summary>
    public GuildWarData? GuildWarData { get; private set; }

    public WarResponse? WarResponse { get; private set; }

    public WarBattleFieldResponse? WarBattleFieldResponse { get; private set; }

    public long WarCurrentOpponentUserId { get; set; }

    public int WarCurrentOpponentPowerRank { get; set; }

    /// <summary>Until the field has shown it.</summary>
    public WarBattleResult? WarBattleResult { get; private set; }

    public WarAttackerDeckUpdateRequest? WarCurrentDeck { get; set; }

    public int WarMyIngamePower { get; set; }

    public int WarOpponentIngamePower { get; set; }

    public static TimeSpan GetWarDeckSetupEndTime() => Minutes(ConstantKeys.GuildWarBattleReadyTimeMinute);

    public static TimeSpan GetWarAdmissionRestrictionMinute() => Minutes(ConstantKeys.GuildWar_Admission_Restriction_Minute);

    public static TimeSpan GetWarEndTimeMs(long endTime) => Util.GetTimeMs(endTime);

    /// <param name="isUserTime">Whether to count only until no new battle may begin. Then it can be below zero.</param>
    /// <param name="endTime">In Unix milliseconds.</param>
    public static TimeSpan GetWarEndTimeMs(bool isUserTime, long endTime) =>
        GetWarEndTimeMs(endTime) - (isUserTime ? GetWarAdmissionRestrictionMinute() : TimeSpan.Zero);

    public static void WarMemberStateToastMessage(MemberState state)
    {
        string? text = state switch
        {
            MemberState.Ready => "Guild_War_Another_member_Battle_Ready",
            MemberState.During => "Guild_War_Another_member_Battle",
            MemberState.RegenTime => "Guild_War_Another_member_RegenTime",
            _ => null,
        };
        if (text != null) Toasts.ShowSystemMsgStringId(text);
    }

    /// <summary>From when on no new attack may begin. Both times are Unix milliseconds.</summary>
    public static long GetWarUserEndTime(long endTime) => endTime - (long)GetWarAdmissionRestrictionMinute().TotalMilliseconds;

    public void SetWarResponse(WarResponse? response)
    {
        WarResponse = response;
        if (response is null) return;
        SetGuildWarData();
        if (WarLobbyResponse is not { } lobby) return;

        // The lobby may still count the attacks of the last war. Whoever waits for a war has all of theirs.
        if (lobby.EndTime != response.EndTime && lobby.WarState != WarState.Waiting) (lobby.AttackCount, lobby.AttackMaxCount) = (0, 0);
        (lobby.WarState, lobby.EndTime, lobby.IsParticipant) = (response.WarState, response.EndTime, response.IsParticipant);
    }

    public void SetWarDeckSetupMode(WarDeckSetupMode mode) => DeckSetupMode = mode;

    public void SetWarDefenderDecksResponse(WarDefenderDecksResponse? response) => _defenderDecks = response;

    public void SetWarUsedDecksResponse(WarAttackerDecksResponse? response) => (_attackerDecks, _usedHeroes) = (response, response?.UsedHeroes ?? []);

    public void SetWarBattleFieldResponse(WarBattleFieldResponse? response)
    {
        WarBattleFieldResponse = response;
        if (response is null) return;
        _warRivals.Clear();
        response.PlayerMemberStates = Ranked(response.PlayerMemberStates);
        response.OpponentMemberStates = Ranked(response.OpponentMemberStates);
        SetGuildWarData();
        if (WarLobbyResponse is { } lobby) (lobby.AttackCount, lobby.AttackMaxCount) = (response.AttackCount, response.AttackMaxCount);
    }

    /// <summary>Says that the player's attacks are used up, and by day when another one comes.</summary>
    public void TellOfNoAttacks()
    {
        bool isDay = WarBattleFieldResponse?.AttackMaxCount <= Tables.ConstantRepository.GetInt(ConstantKeys.GuildWarAttackCount);
        if (isDay) Toasts.ShowSystemMsg(LocalText.GetStringFormat("Guild_War_Lack_Attack_Count_Day", UIUtils.GetRemainingDateString2(Util.GetTimeMs(WarNightAt))));
        else Toasts.ShowSystemMsgStringId("Guild_War_Lack_Attack_Count");
    }

    /// <returns>Whether the field is known anew.</returns>
    public async Task<bool> OnReqWarBattleFieldAsync() => await Network.Guild.GetWarBattleFieldAsync(field =>
    {
        SetWarBattleFieldResponse(field);
        ActionWarBattleField?.Invoke();
    }) != null;

    /// <summary>Asks how an opponent stands now, and tells the player what keeps others away.</summary>
    /// <returns>None also when nothing is known.</returns>
    public async Task<MemberState> OnReqOpponentStatusAsync(long opponentUserId)
    {
        if (await Network.Guild.GetStatusAsync(opponentUserId) is not { } answer || answer.MemberState == MemberState.None) return MemberState.None;
        SetWarBattleFieldResponse(answer.Response);
        WarMemberStateToastMessage(answer.MemberState);
        return answer.MemberState;
    }

    /// <summary>Takes over how an opponent stands just before the battle.</summary>
    public void SetCurrentWarOpponentInfo(WarMemberState? opponent)
    {
        if (opponent is null) return;
        foreach (var member in (WarBattleFieldResponse?.OpponentMemberStates ?? []).Where(member => member.UserId == opponent.UserId))
        {
            (member.MemberState, member.RegenTime) = (opponent.MemberState, opponent.RegenTime);
            (member.AttackCount, member.DefenceCount, member.EliminateCount) = (opponent.AttackCount, opponent.DefenceCount, opponent.EliminateCount);
            (member.Heroes, member.FateLvIds) = (opponent.Heroes, opponent.FateLvIds);
        }
    }

    public void SetWarBattleResult(BattleResultResponse? response) =>
        WarBattleResult = new WarBattleResult(response?.VictoryPoints ?? 0, response?.TotalVictoryPoints ?? 0, response?.EventRewards);

    public void ClearWarBattleResult() => WarBattleResult = null;

    /// <summary>When night falls over the war, which brings everybody another attack, in Unix milliseconds.</summary>
    public long WarNightAt =>
        (WarResponse?.StartTime ?? 0) + (long)TimeSpan.FromHours(Tables.ConstantRepository.GetInt(ConstantKeys.GuildWarAddAttackTimeHours)).TotalMilliseconds;

    public WarState GetWarState() => WarResponse?.WarState ?? WarState.Undefined;

    public List<Deck>? GetWarDecks() => DeckSetupMode switch
    {
        WarDeckSetupMode.DeckSetupMode => _attackerDecks?.Decks,
        WarDeckSetupMode.EditMode => _defenderDecks?.Decks,
        _ => null,
    };

    public long GetWarGuildId(WarPosition position) =>
        (position == WarPosition.PlayerTeam ? WarResponse?.PlayerWarGuildInfo : WarResponse?.OpponentWarGuildInfo)?.GuildId ?? 0;

    public bool GetWarParticipant() => WarResponse is { IsParticipant: true };

    public WarMemberState? GetWarOpponentMemberState() => WarBattleFieldResponse?.OpponentMemberStates?.Find(member => member.UserId == WarCurrentOpponentUserId);

    public int GetWarDefenseMemberPower(long userId, List<WarMemberStateUnit>? heroes) => _warRivals.PowerOf(userId, heroes);

    public int GetWarDefenseMemberPower(long userId, WarMemberStateUnit? hero) => _warRivals.PowerOf(userId, hero);

    public Dictionary<GlobalBuffType, float>? GetFateBuffAsync(long userId) => _warRivals.FateBuffsOf(userId);

    public bool IsWarAlreadyUsedHero(long heroSlotId) => _usedHeroes.Contains(heroSlotId);

    /// <summary>How long the player may choose a team: not beyond the war.</summary>
    public TimeSpan GetWarDeckSetupEndTimeMs()
    {
        var war = GetWarEndTimeMs(DeckSetupMode == WarDeckSetupMode.DeckSetupMode, WarResponse?.EndTime ?? 0);
        return GetWarDeckSetupEndTime() < war ? GetWarDeckSetupEndTime() : war;
    }

    private List<WarMemberState>? Ranked(List<WarMemberState>? members)
    {
        foreach (var member in members ?? [])
        {
            if (member.FateLvIds is { Count: > 0 } fates) _warRivals.SetFates(member.UserId, fates);
            member.Power = GetWarDefenseMemberPower(member.UserId, member.Heroes);
        }

        return members?.OrderByDescending(static member => member.Power).ThenBy(static member => member.UserId).ToList();
    }

    private void SetGuildWarData() =>
        GuildWarData = Tables.GuildWarRepository.GetDateByType(Util.GetTimeMs(WarNightAt) > TimeSpan.Zero ? GuildWarBgType.Day : GuildWarBgType.Night);
}
