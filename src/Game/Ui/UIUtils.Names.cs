using System.Text;
using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Chat.Enums;
using QvApiModels.Chat.Private;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using GuildApi = QvApiModels.Guild.Enums;

namespace Game.Ui;

/// <content>What languages, guild rules and skills are called.</content>
public static partial class UIUtils
{
    private static readonly string[] SkillSpeeds = ["VeryFast", "Fast", "Normal", "Slow", "VerySlow"];

    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    public static string GetGuildJoinTypeString(GuildJoinType type) => GetGuildJoinTypeString(GuildDataManager.ConvertClientTypeToJoinType(type));

    /// <summary>Empty for guilds that one cannot ask.</summary>
    public static string GetGuildJoinTypeString(GuildApi.GuildJoinType type) => type switch
    {
        GuildApi.GuildJoinType.AUTO => LocalText.GetString("Guild_FoundationJoin_FreeJoin"),
        GuildApi.GuildJoinType.GRANT => LocalText.GetString("Guild_FoundationJoin_ApproveJoin"),
        _ => "",
    };

    /// <summary>The place of a guild that has none. The dash brings a blank along for languages that have none around a number.</summary>
    public static string GetNoGuildRankString() => LocalText.GetStringFormat("Guild_Join_Ranking", "- ").Replace("  ", " ", StringComparison.Ordinal);

    public static string GetLanguageString(GuildLanguageType type) => GetLanguageString(Languages.Find(language => language.Guild == type));

    public static string GetLocalChannelCodeString(LocalChannelCode code) => GetLanguageString(Languages.Find(language => language.Channel == code));

    public static string GetLanguageString(LocalizeType type) => LocalText.GetString(Languages.Of(type).NameKey);

    /// <summary>What to sort a name by, letter for letter, so that it stands where a reader looks for it: in Chinese by its sound, or by its strokes.</summary>
    public static string GetNameKey(string name) => GameService.Instance.GetLocalizeType() switch
    {
        // The old code pages have the usual characters in just these orders, and rare ones behind all others. A hero begins with one of those.
        LocalizeType.CHS => InOrderOf("gb2312", name.Replace('薇', '威')),
        LocalizeType.CHT => InOrderOf("big5", name),
        _ => name,
    };

    private static string InOrderOf(string codePage, string name) => Encoding.Latin1.GetString(CodePagesEncodingProvider.Instance.GetEncoding(codePage)!.GetBytes(name));

    private static string GetLanguageString(LocalizeType? type) => type is { } known ? GetLanguageString(known) : "";

    /// <summary>What a floor of the tower asks for: a value, and whether it may be more or less.</summary>
    public static string GetVictoryConditionDescription(TowerConditionsVictoryData data) => LocalText.GetStringFormat(
        data.VictoryConditionsStr,
        data.VictoryConditionValue,
        LocalText.GetString("Contents_" + data.InequalitySign switch
        {
            InequalitySign.Same => "Same",
            InequalitySign.OrLess => "Or_Less",
            InequalitySign.OrMore => "Or_More",
            _ => throw new ArgumentOutOfRangeException(nameof(data), data.InequalitySign, null),
        }));

    /// <summary>How soon a hero's skill is ready, in a word.</summary>
    /// <param name="maxMana">What the skill needs.</param>
    /// <param name="isAdjust">Whether it counts where the player fights now: some fields make all skills slower.</param>
    public static string GetSkillSpeedString(int maxMana, bool isAdjust = false)
    {
        float rate = isAdjust && Util.GetField(GameService.Instance.DataManager.GameMode.GameMode) is { } field ? Util.Stat(field, StatType.Mp) : 1;
        var constants = Tables.ConstantRepository;
        string? speed = Array.Find(
            SkillSpeeds, speed => maxMana > rate * constants.GetFloat($"MaxMana{speed}Min") && maxMana <= rate * constants.GetFloat($"MaxMana{speed}Max"));
        return speed is null ? "" : LocalText.GetString($"Unit_Stat_MaxMana_{speed}");
    }

    /// <summary>A value of a hero as the screens write it.</summary>
    public static string ToStatString(StatType type, long value) => type == StatType.Mp ? GetSkillSpeedString((int)value)
        : Util.IsPercent(type) ? ToPercentString(value * 0.001f)
        : value.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>What a passive skill does: its own words, and a line for each of its effects.</summary>
    public static string GetPassiveString(string? descKey, SkillFunctionCustomData[] functions) =>
        FunctionDescFormat.GetPassiveString(descKey, functions, Tables.StringCustomRepository);

    /// <summary>What skills do, without what is said about them, in one line.</summary>
    public static string GetEffectString(SkillFunctionCustomData[] functions) => FunctionDescFormat.GetPassiveString(null, functions, Tables.StringCustomRepository)
        .Replace(":\n", ": ", StringComparison.Ordinal).Replace("：\n", "：", StringComparison.Ordinal).Replace("\n", " · ", StringComparison.Ordinal);

    /// <summary>What a passive skill of equipment does.</summary>
    public static string GetEquipPassiveString(int passiveSkillId) =>
        Tables.PassiveSkillRepository.Get(passiveSkillId) == null ? "" : GetEffectString(Tables.PassiveSkillCustomRepository.Get(passiveSkillId).Functions);

    /// <summary>What the guild's chat says by itself. Empty for what this version does not know.</summary>
    public static string ParseSystemChatMsg(string userName, SystemMessageSchema message)
    {
        string? detail = message.Parameters is [_, _, { } third, ..] ? third.ToString() : null;
        return (message.Type, detail) switch
        {
            (SystemMessageSchema.MessageType.JoinChannel, _) => LocalText.GetStringFormat("Guild_System_Chatting_Join", userName),
            (SystemMessageSchema.MessageType.ExitChannel, "BAN") => LocalText.GetStringFormat("Guild_System_Chatting_KickOut", userName),
            (SystemMessageSchema.MessageType.ExitChannel, "MYSELF" or null or "") => LocalText.GetStringFormat("Guild_System_Chatting_Leave", userName),
            (SystemMessageSchema.MessageType.GUILD_ATTENDANCE_BLOCK_DESTROY, _) => LocalText.GetStringFormat("Guild_Attendance_Jackpot", userName, detail),
            _ => "",
        };
    }
}
