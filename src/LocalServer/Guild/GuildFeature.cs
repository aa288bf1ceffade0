using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Members;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Inventory.Private;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using ConstantKeys = QvMetaTable.Defines.ConstantKeys;
using ContentsType = QvMetaTable.Defines.ContentsType;
using GuildRecord = QvApiModels.Guild.Guild;

namespace LocalServer.Guild;

/// <summary>Founding a guild, its settings and its end.</summary>
internal sealed class GuildFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetGuildAndUser, GuildRecords.Membership);
        routes.Map(GuildApi.GetGuild, Get);
        routes.Map(GuildApi.CreateGuild, Create).Needs(ContentsType.Guild);
        routes.Map(GuildApi.ModifyGuild, Modify);
        routes.Map(GuildApi.DestroyGuild, Destroy);
    }

    private static GetGuildResponse Get(Call call)
    {
        GuildAndUser membership = GuildRecords.Membership(call);
        long guildId = call.Path<long?>(0) ?? membership.GuildId ?? throw new Refusal(QvErrorCode.ECG_NOT_HAS_GUILD);
        Lodge guild = Lodges.Get(call, guildId);
        return new GetGuildResponse { Guild = GuildRecords.Describe(call, guild), GuildAndUser = membership, Users = GuildRecords.Users(call, guild) };
    }

    private static CreateGuildResponse Create(Call call, CreateGuildRequest request)
    {
        Admission.DemandFree(call);
        long guildId = ++call.World<GuildRegister>().LastGuildId;
        Lodge guild = call.World<Lodge>(guildId);
        guild.Id = guildId;
        guild.FoundedAt = call.NowMs;
        guild.NextVisitAt = call.NowMs + Visitors.FirstVisitAfter;
        Apply(call, guild, new ModifyGuildRequest
        {
            Name = request.Name ?? "",
            Intro = request.Intro,
            Notice = request.Notice,
            MarkId = request.MarkId,
            JoinType = request.JoinType,
            BattlePower = request.BattlePower,
            Language = request.Language,
            Public = request.Public,
        });

        ConstantRepository constants = call.Tables.ConstantRepository;
        Goods price = Goods.Currency(constants.GetInt(ConstantKeys.GuildFoundCostId), constants.GetInt(ConstantKeys.GuildFoundCostValue));
        List<RewardItem> paid = call.Player.Pay(TransactionReason.GuildCreate, price);
        Admission.Admit(call, guild, call.Player.Id, call.NowMs).Grade = GuildUserGrade.MANAGER;
        return new CreateGuildResponse { Guild = GuildRecords.Describe(call, guild), GuildAndUser = GuildRecords.Membership(call), Consumes = paid, Acquires = [] };
    }

    private static GuildRecord Modify(Call call, ModifyGuildRequest request)
    {
        Lodge guild = Lodges.Own(call);
        GuildMemberFunctionData may = GuildRules.RightsOf(call, guild);
        bool changesSettings = request is not { Name: null, Intro: null, MarkId: null, JoinType: null, BattlePower: null, Language: null, Public: null };
        Refusal.If(changesSettings && !may.IsGuildSetting, QvErrorCode.ECG_NO_PERMISSION);
        Refusal.If(request.Notice != null && !may.IsGuildNotice, QvErrorCode.ECG_NO_PERMISSION);
        Apply(call, guild, request);
        return GuildRecords.Describe(call, guild);
    }

    private static void Apply(Call call, Lodge guild, ModifyGuildRequest change)
    {
        if (change.Name != null) guild.Name = GuildTexts.Name(call, change.Name, guild.Id);
        if (change.Intro != null) guild.Intro = GuildTexts.Text(call, change.Intro);
        if (change.Notice != null) guild.Notice = GuildTexts.Text(call, change.Notice);
        guild.MarkId = change.MarkId ?? guild.MarkId;
        guild.JoinType = change.JoinType ?? guild.JoinType;
        guild.RequiredPower = change.BattlePower ?? guild.RequiredPower;
        guild.Language = change.Language ?? guild.Language;
        guild.IsPublic = change.Public ?? guild.IsPublic;

        bool isOffered = call.Tables.GuildMarkRepository.Get(guild.MarkId) != null
            && Enum.IsDefined(guild.JoinType)
            && call.Tables.GuildRestrictPowerRepository.GetValues().Any(row => row.GuildRestrictPower == guild.RequiredPower)
            && call.Tables.GuildLanguageRepository.GetValues().Any(row => (int)row.Language == guild.Language);
        Refusal.Unless(isOffered, QvErrorCode.ECG_GUILD_INVALID, "The mark, the way of joining, the power or the language is none of those offered.");
    }

    private static void Destroy(Call call)
    {
        Lodge guild = Lodges.Own(call);
        Refusal.Unless(guild.FindMember(call.Player.Id)!.Grade == GuildUserGrade.MANAGER, QvErrorCode.ECG_NO_PERMISSION);
        Refusal.If(guild.Members.Count > 1, QvErrorCode.ECG_GUILD_IS_NOT_EMPTY);
        Departure.Leave(call.Player, guild);
    }
}
