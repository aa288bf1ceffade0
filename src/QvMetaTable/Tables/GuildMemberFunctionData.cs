/*
 * Lists, as one flag per action, what a guild position may do; GuildHumanResourceData holds the
 * finer appoint, dismiss and expel rights for the same GuildMemberType.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>What a position in the guild may do.</summary>
[CsvObject]
public sealed class GuildMemberFunctionData
{
    public int Id { get; init; }
    public GuildMemberType GuildPosition { get; init; }
    public bool IsGuildSetting { get; init; }
    public bool IsGuildNotice { get; init; }
    public bool IsGuildApproveJoin { get; init; }
    public bool IsGuildSearch { get; init; }
    public bool IsGuildLeave { get; init; }
    public bool IsGuildHumanResource { get; init; }
}
