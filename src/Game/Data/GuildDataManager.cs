using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Ranking;
using QvMetaTable.Defines;
using GuildHumanResourceData = QvMetaTable.Tables.GuildHumanResourceData;
using GuildRecord = QvApiModels.Guild.Guild;
using ServerJoinType = QvApiModels.Guild.Enums.GuildJoinType;
using TableJoinType = QvMetaTable.Defines.GuildJoinType;

namespace Game.Data;

/// <summary>The guild and its members. Attendance, raid, war and duel have files of their own.</summary>
public sealed partial class GuildDataManager : FeatureData
{
    public enum GuildManagementType
    {
        None,
        RequestJoining,
        MemberManagement,
    }

    public enum GuildMemberManagementType
    {
        Appoint,
        Dismiss,
        Delegate,
    }

    public GuildAndUser? GuildAndUser
    {
        get;
        set
        {
            field = value;

            // Nobody is called to the raid of a guild that they have left.
            if (value is { State: not GuilAndUserState.InGuild }) Device.AddGuildRaidOpenAlarm(0);
        }
    }

    public GuildRecord? Guild { get; set; }

    /// <summary>The members and those who want to join.</summary>
    public GuildUsers? GuildUsers { get; set; }

    public RankResponse? GuildRank { get; set; }

    /// <summary>The player's post, as the tables call it.</summary>
    public GuildMemberType MemberType => GuildAndUser?.GuildUserGrade switch
    {
        GuildUserGrade.MANAGER => GuildMemberType.Manager,
        GuildUserGrade.COMMANDER => GuildMemberType.Commander,
        _ => GuildMemberType.Crew,
    };

    /// <summary>What the player may do in the guild; null outside.</summary>
    public GuildHumanResourceData? HumanResourceData => IsInGuildState() ? Tables.GuildHumanResourceRepository.GetData(MemberType) : null;

    /// <summary>The language of the guilds that are offered. They number them in an order of their own.</summary>
    public static GuildLanguageType GuildLangType => Languages.Of(GameService.Instance.GetLocalizeType()).Guild;

    public static TableJoinType ConvertServerTypeToJoinType(ServerJoinType type) => type == ServerJoinType.GRANT ? TableJoinType.ApproveJoin : TableJoinType.FreeJoin;

    public static ServerJoinType ConvertClientTypeToJoinType(TableJoinType type) => type switch
    {
        TableJoinType.FreeJoin => ServerJoinType.AUTO,
        TableJoinType.ApproveJoin => ServerJoinType.GRANT,
        _ => ServerJoinType.INVITE,
    };

    public bool IsInGuildState() => GuildAndUser is { State: GuilAndUserState.InGuild };

    public bool IsAvailableJoinState() => GuildAndUser is { State: GuilAndUserState.NotGuild };

    /// <summary>Ends also when the request fails, with null.</summary>
    public Task<GuildAndUser?> OnReqGetGuildAndUserAsync(Action? done) => Network.Guild.GetGuildAndUserAsync(answer =>
    {
        GuildAndUser = answer;
        done?.Invoke();
    });

    /// <summary>Ends also when the request fails.</summary>
    public Task OnReqGetRankAsync(Action? done) => Managers.User.UserId < 1 ? Task.CompletedTask : Network.Guild.GetRankAsync(Managers.User.UserId, answer =>
    {
        GuildRank = answer;
        done?.Invoke();
    });

    /// <summary>Asks for everything about the player's guild. Ends also when the request fails.</summary>
    public async Task GetGuildAsync()
    {
        if (!IsInGuildState()) return;
        bool hasEnded = false;
        await Network.Guild.GetGuildAsync(GuildAndUser?.GuildId, SetGuildResponse, () => hasEnded = true);

        // A guild ends with its last member, so the player was sent away before.
        if (hasEnded) await OnReqGetGuildAndUserAsync(null);
    }

    public void SetGuildResponse(GetGuildResponse response)
    {
        (Guild, GuildAndUser) = (response.Guild, response.GuildAndUser);
        SetGuildUsers(response.Users);
    }

    public void SetGuildAndUser(GuildAndUser? guildAndUser) => GuildAndUser = guildAndUser;

    /// <summary>After the guild's name, mark or notice was changed.</summary>
    public void SetGuildAndUser(GuildRecord guild)
    {
        if (GuildAndUser is not { } own || !IsInGuildState()) return;
        (own.GuildName, own.MarkId, own.GuildGrade, own.GuildNotice) = (guild.Name, guild.MarkId, guild.Grade, guild.Notice);

        // The hall does not ask for the ranking again because of that.
        foreach (var place in (GuildRank?.GuildRanks ?? []).Append(GuildRank?.PlayerGuild))
            if (place?.GuildId == guild.GuildId) (place.GuildName, place.GuildMarkId) = (guild.Name, guild.MarkId);
    }

    public void SetGuildUsers(GuildUsers? guildUsers)
    {
        GuildUsers = guildUsers;
        if (guildUsers?.Members is not { } members) return;
        guildUsers.Members = [.. members.OrderBy(static member => member.Grade)];

        // The master may have given the player another post meanwhile.
        if (GuildAndUser is { } own && members.Find(static member => member.UserId == Managers.User.UserId) is { } self) own.GuildUserGrade = self.Grade;
    }

    /// <summary>Forgets a wish to join.</summary>
    public void UpdateUserJoinings(long joinId) => GuildUsers?.Joinings?.RemoveAll(joining => joining.JoinId == joinId);

    public string GetGuildNotice() => !IsInGuildState() ? ""
        : string.IsNullOrEmpty(GuildAndUser?.GuildNotice) ? LocalText.GetString("Guild_Empty_Notice")
        : GuildAndUser.GuildNotice;

    public GuildUserGrade GetGuildUserGrade(long userId) =>
        IsInGuildState() && GuildUsers?.Members?.Find(member => member.UserId == userId) is { } found ? found.Grade : GuildUserGrade.CREW;

    public bool IsGuildMemberOnline(long userId) => IsInGuildState() && GuildUsers?.Checks?.Find(check => check.UserId == userId) is { IsLogin: true };

    /// <summary>Lets the server look whether the player still is a member. Returns whether there is anything to look for.</summary>
    public bool CheckGuildUserAsync()
    {
        if (Managers.User.UserId < 1 || !IsInGuildState()) return false;
        Network.Guild.CheckGuildUser(Managers.User.UserId);
        return true;
    }

    /// <summary>Until the player may join a guild again.</summary>
    public TimeSpan GetAvailableJointTime() => IsAvailableJoinState() ? Util.GetTimeMs(GuildAndUser?.AvailableJoinAt ?? 0) : TimeSpan.Zero;

    /// <summary>Tells the player once if the guild has sent them away, and the server that they know.</summary>
    public bool IsCheckGuildKickOut()
    {
        if (GuildAndUser is not { State: GuilAndUserState.NotGuild, HasKicked: true }) return false;
        GuildAndUser.HasKicked = false;
        Toasts.ShowSystemMsgStringId("Guild_Be_Kicked_Out");
        Network.Guild.ModifyGuildUserAsync(kickIsViewed: true, tutorial: null, static () => _ = GameService.Instance.ChatManager.OnReInitializeAsync(null));
        return true;
    }
}
