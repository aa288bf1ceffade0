using QvApiModels.Guild.Enums;
using QvMetaTable;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Guild;

/// <summary>The limits and rights that the tables give to guilds. Times are milliseconds.</summary>
internal sealed class GuildRules(MetaTableService tables)
{
    public int MostMembers { get; } = tables.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember);

    public int MostCommanders { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildCommanderCount);

    public int MostApplications { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildApplicationMaxCount);

    public long RejoinWait { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildRejoinWaitHours) * Calendar.Hour;

    public BanNameCustomRepository BannedNames { get; } = new(tables.BanNameRepository);

    public BanWordCustomRepository BannedWords { get; } = new(tables.BanWordRepository);

    public static GuildRules Of(Call call) => call.Derived(static tables => new GuildRules(tables));

    /// <summary>What the calling player may do in their guild.</summary>
    public static GuildMemberFunctionData RightsOf(Call call, Lodge guild) => Of(call).FunctionsOf(guild.FindMember(call.Player.Id)!.Grade);

    public GuildMemberFunctionData FunctionsOf(GuildUserGrade grade) => tables.GuildMemberFunctionRepository.GetData(PositionOf(grade))!;

    public GuildHumanResourceData PowersOf(GuildUserGrade grade) => tables.GuildHumanResourceRepository.GetData(PositionOf(grade))!;

    private static GuildMemberType PositionOf(GuildUserGrade grade) => grade switch
    {
        GuildUserGrade.MANAGER => GuildMemberType.Manager,
        GuildUserGrade.COMMANDER => GuildMemberType.Commander,
        _ => GuildMemberType.Crew,
    };
}
