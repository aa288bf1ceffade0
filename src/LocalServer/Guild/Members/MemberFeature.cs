using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvMetaTable.Tables;
using static QvApiModels.Guild.Enums.GuildUserGrade;

namespace LocalServer.Guild.Members;

/// <summary>The members of a guild: their list, their grades, leaving and being sent away.</summary>
internal sealed class MemberFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.ListGuildUser, List);
        routes.Map(GuildApi.ModifyGuildUser, Modify);
        routes.Map(GuildApi.CheckGuildUser, Check);
        routes.Map(GuildApi.WithdrawUser, Withdraw);
        routes.Map(GuildApi.KickGuildUser, Kick);
        routes.Map(GuildApi.GradeGuildUser, Grade);
        routes.OnErased.Add(Departure.Forget);
    }

    private static GuildUsers List(Call call)
    {
        Lodge? own = Lodges.FindOwn(call);
        Lodge? guild = call.Query<long?>("guildId") is { } guildId ? Lodges.Get(call, guildId) : own;
        return GuildRecords.Users(call, guild ?? throw new Refusal(QvErrorCode.ECG_NOT_HAS_GUILD));
    }

    private static void Modify(Call call, ModifyGuildUserRequest request)
    {
        GuildSeat seat = call.Player.State<GuildSeat>();
        if (request.KickIsViewed == true) seat.WasKicked = false;
        seat.HasSeenTutorial = request.Tutorial ?? seat.HasSeenTutorial;
    }

    private static bool Check(Call call)
    {
        call.Player.State<GuildSeat>().SeenAt = call.NowMs;
        return Lodges.FindOwn(call) != null;
    }

    /// <summary>Who is out already, by a lost answer or a kick, only hears so.</summary>
    private static GuildAndUser Withdraw(Call call)
    {
        if (Lodges.FindOwn(call) is { } guild)
        {
            Refusal.Unless(GuildRules.RightsOf(call, guild).IsGuildLeave, QvErrorCode.ECG_NO_PERMISSION);
            Departure.Leave(call.Player, guild);
        }

        return GuildRecords.Membership(call);
    }

    private static GuildUsers Kick(Call call)
    {
        (Lodge guild, Lodge.Member actor, Lodge.Member target) = Parties(call);
        GuildHumanResourceData may = GuildRules.Of(call).PowersOf(actor.Grade);
        bool isAllowed = target.Grade switch
        {
            MANAGER => may.IsRemoveManager,
            COMMANDER => may.IsRemoveCommander,
            _ => may.IsRemoveCrew,
        };
        Refusal.Unless(isAllowed, QvErrorCode.ECG_NO_PERMISSION);
        Departure.Kick(call, guild, target.UserId);
        return GuildRecords.Users(call, guild);
    }

    private static GuildUsers Grade(Call call, GradeGuildUserRequest request)
    {
        (Lodge guild, Lodge.Member actor, Lodge.Member target) = Parties(call);
        GuildRules rules = GuildRules.Of(call);
        GuildHumanResourceData may = rules.PowersOf(actor.Grade);
        GuildUserGrade grade = request.UserGrade;
        bool isAllowed = (request.IsDelegate, target.Grade, grade) switch
        {
            (true, COMMANDER or CREW, MANAGER) => actor.Grade == MANAGER && may.IsDelegateManager,
            (true, CREW, COMMANDER) => actor.Grade == COMMANDER && may.IsDelegateCommander,
            (false, COMMANDER or CREW, COMMANDER) => may.IsAppointCommander,
            (false, COMMANDER or CREW, CREW) => may.IsDismissCommander,
            _ => false,
        };
        Refusal.Unless(isAllowed, QvErrorCode.ECG_NO_PERMISSION);

        target.Grade = grade;
        if (request.IsDelegate) actor.Grade = CREW;
        Refusal.If(grade == COMMANDER && guild.Members.Count(member => member.Grade == COMMANDER) > rules.MostCommanders, QvErrorCode.ECG_COMMANDER_IS_FULL);
        return GuildRecords.Users(call, guild);
    }

    private static (Lodge Guild, Lodge.Member Actor, Lodge.Member Target) Parties(Call call)
    {
        Lodge guild = Lodges.Own(call);
        Lodge.Member actor = guild.FindMember(call.Player.Id)!;
        Lodge.Member target = guild.FindMember(call.Path<long>(0)) ?? throw new Refusal(QvErrorCode.ECM_USER_NOT_FOUND, "That player is no member.");
        Refusal.If(target == actor, QvErrorCode.ECG_GUILD_GRADE_SAME_ID_ERROR);
        Refusal.Unless(GuildRules.Of(call).FunctionsOf(actor.Grade).IsGuildHumanResource, QvErrorCode.ECG_NO_PERMISSION);
        return (guild, actor, target);
    }
}
