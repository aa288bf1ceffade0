using LocalServer.Guild.Members;
using LocalServer.Guild.Ranking;
using LocalServer.League.Tiers;
using LocalServer.People;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using GuildRecord = QvApiModels.Guild.Guild;

namespace LocalServer.Guild;

/// <summary>Guilds and their people as the client sees them.</summary>
internal static class GuildRecords
{
    public static GuildRecord Describe(Call call, Lodge guild) => new()
    {
        GuildId = guild.Id,
        Name = guild.Name,
        Intro = guild.Intro,
        Notice = IsOwn(call, guild) ? guild.Notice : "",
        Grade = SizeOf(call, guild),
        MemberCount = guild.Members.Count,
        MarkId = guild.MarkId,
        JoinType = guild.JoinType,
        BattlePower = guild.RequiredPower,
        Language = guild.Language,
        Public = guild.IsPublic,
        ChatChannelId = IsOwn(call, guild) ? guild.ChatChannelId : null,
        RankRewardDataId = Standings.OfThisWeek(call).Find(guild.Id)?.BandId ?? 0,
    };

    public static GuildAndUser Membership(Call call)
    {
        Lodge? guild = Lodges.FindOwn(call);
        GuildSeat seat = call.Player.State<GuildSeat>();
        return new GuildAndUser
        {
            State = guild == null ? GuilAndUserState.NotGuild : GuilAndUserState.InGuild,
            GuildId = guild?.Id,
            GuildName = guild?.Name,
            GuildNotice = guild?.Notice,
            MarkId = guild?.MarkId,
            ChatChannelId = guild?.ChatChannelId,
            GuildGrade = guild == null ? null : SizeOf(call, guild),
            GuildUserGrade = guild?.FindMember(call.Player.Id)?.Grade,
            HasKicked = seat.WasKicked,
            Tutorial = seat.HasSeenTutorial,
            AvailableJoinAt = seat.MayJoinAt > call.NowMs ? seat.MayJoinAt : null,
        };
    }

    /// <summary>Applicants are shown only to those who may decide about them.</summary>
    public static GuildUsers Users(Call call, Lodge guild)
    {
        bool decides = guild.FindMember(call.Player.Id) is { } asker && GuildRules.Of(call).FunctionsOf(asker.Grade).IsGuildApproveJoin;
        List<ListGuildUserMember> members = Members(call, guild);
        return new GuildUsers
        {
            GuildId = guild.Id,
            Joinings = decides ? [.. guild.Applications.Select(request => Fill(new ListGuildUserJoining { JoinId = request.Id }, call, request.UserId))] : [],
            Members = members,
            Checks = [.. members.Select(member => new ListGuildUserCheck { UserId = member.UserId, IsLogin = member.IsLogin })],
        };
    }

    public static List<ListGuildUserMember> Members(Call call, Lodge guild)
    {
        // Only members can compare what they read in the chat with who was there.
        Dictionary<long, long> lastWords = IsOwn(call, guild) ? GuildChat.LastWords(call, guild) : [];
        return
        [
            .. guild.Members.Select(member => Describe(call, member, lastWords.GetValueOrDefault(member.UserId)))
                .OrderBy(row => row.Grade).ThenByDescending(row => row.BattlePower),
        ];
    }

    /// <summary>The best first; of equal scores, the one named first.</summary>
    public static List<Rank> Ranks(Call call, IEnumerable<(long UserId, long Score)> scores) =>
        [.. scores.OrderByDescending(entry => entry.Score).Select((entry, index) => RankOf(call, entry.UserId, entry.Score, index + 1))];

    public static Rank RankOf(Call call, long userId, long score, int order)
    {
        Account account = AccountOf(call, userId);
        return new Rank
        {
            UserId = userId,
            NickName = account.Nickname,
            Order = order,
            Score = int.CreateSaturating(score),
            ThumbnailId = account.ThumbnailId,
            FrameMetaId = account.FrameId,
            TitleMetaId = account.TitleId,
            FlagMetaId = account.FlagId,
            UserLevel = account.Level,
        };
    }

    public static Account AccountOf(Call call, long userId) => Crowd.Has(userId) ? call.People.Get(userId).Account : call.World<Account>(userId);

    private static ListGuildUserMember Describe(Call call, Lodge.Member member, long heardAt)
    {
        Presence presence = Presence.Of(call, member, heardAt);
        var row = new ListGuildUserMember { Grade = member.Grade, LastLogin = presence.CameAt, LastLogout = presence.LeftAt, IsLogin = presence.IsOnline };
        return Fill(row, call, member.UserId);
    }

    private static T Fill<T>(T row, Call call, long userId) where T : ListGuildUser
    {
        Person person = call.People.Get(userId);
        row.UserId = userId;
        row.Nickname = person.Nickname;
        row.ThumbnailMetaId = person.Account.ThumbnailId;
        row.FrameMetaId = person.Account.FrameId;
        row.Level = person.Level;
        row.SeasonRecordList = Careers.Of(call, userId).SeasonRecords();
        row.BattlePower = person.Power;
        return row;
    }

    private static bool IsOwn(Call call, Lodge guild) => call.Player.State<GuildSeat>().GuildId == guild.Id;

    private static GuildGrade SizeOf(Call call, Lodge guild) => (guild.Members.Count * 3 / GuildRules.Of(call).MostMembers) switch
    {
        0 => GuildGrade.SMALL,
        1 => GuildGrade.MIDDLE,
        _ => GuildGrade.BIG,
    };
}
