using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.Guild.Members;

/// <summary>Asking to join a guild, and the guild's answer.</summary>
internal sealed class JoinFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.SendJoinGuild, Send).Needs(ContentsType.Guild);
        routes.Map(GuildApi.AcceptJoinGuild, Accept);
        routes.Map(GuildApi.RejectJoinGuild, Reject);
    }

    private static SendJoinGuildResponse Send(Call call, GuildIdRequest request)
    {
        // Who asks again after a lost answer, or was let in meanwhile, hears that they are in.
        if (Lodges.FindOwn(call) is { } own && own.Id == request.GuildId) return Answer(call, own, SendJoinGuildResponse.DONE);

        Admission.DemandFree(call);
        Lodge guild = Lodges.Open(call, request.GuildId);
        Refusal.If(guild.JoinType == GuildJoinType.INVITE, QvErrorCode.ECG_GUILD_CANNOT_GET_JOIN_REQUEST);
        Refusal.If(call.Player.Heroes.Power < guild.RequiredPower, QvErrorCode.ECG_JOIN_BATTLE_POWER_CHECK_FAIL);
        Refusal.Unless(Admission.HasRoom(call, guild), QvErrorCode.ECG_GUILD_IS_FULL);
        if (guild.JoinType == GuildJoinType.AUTO)
        {
            Admission.Admit(call, guild, call.Player.Id, call.NowMs);
            return Answer(call, guild, SendJoinGuildResponse.DONE);
        }

        Refusal.If(guild.Applications.Exists(application => application.UserId == call.Player.Id), QvErrorCode.ECG_DUPLICATED_JOIN_REQUEST);
        Refusal.If(guild.Applications.Count >= GuildRules.Of(call).MostApplications, QvErrorCode.ECG_GUILD_CANNOT_GET_JOIN_REQUEST);
        Admission.Apply(call, guild, call.Player.Id, call.NowMs);
        return Answer(call, guild, SendJoinGuildResponse.WAIT);
    }

    private static SendJoinGuildResponse Answer(Call call, Lodge guild, int result) =>
        new() { Result = result, GuildAndUser = GuildRecords.Membership(call), Users = GuildRecords.Users(call, guild) };

    private static GuildUsers Accept(Call call, JoinIdRequest request)
    {
        Lodge guild = Admission.AsDoorkeeper(call);
        Admission.Admit(call, guild, ApplicantOf(call, guild, request.JoinId), call.NowMs);
        return GuildRecords.Users(call, guild);
    }

    private static GuildUsers Reject(Call call, JoinIdRequest request)
    {
        Lodge guild = Admission.AsDoorkeeper(call);
        Admission.DropApplication(call, guild, ApplicantOf(call, guild, request.JoinId));
        guild.LastRefused = [request.JoinId, .. guild.LastRefused.Take(GuildRules.Of(call).MostApplications - 1)];
        return GuildRecords.Users(call, guild);
    }

    /// <summary>An application that nobody has refused vanishes because its player has found a guild. Both codes make the client drop the row.</summary>
    private static long ApplicantOf(Call call, Lodge guild, long joinId)
    {
        if (guild.Applications.Find(application => application.Id == joinId) is { } found) return found.UserId;
        bool hasFoundGuild = joinId > 0 && joinId <= call.World<GuildRegister>().LastApplicationId && !guild.LastRefused.Contains(joinId);
        throw new Refusal(hasFoundGuild ? QvErrorCode.ECG_ALREADY_HAS_GUILD : QvErrorCode.ECG_JOIN_REQUEST_NOT_FOUND);
    }
}
