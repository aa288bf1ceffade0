using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>Which other members a position in the guild may appoint, dismiss and expel.</summary>
[CsvObject]
public sealed class GuildHumanResourceData
{
    public int Id { get; init; }
    public GuildMemberType GuildPosition { get; init; }
    public bool IsDelegateManager { get; init; }
    public bool IsDelegateCommander { get; init; }
    public bool IsAppointCommander { get; init; }
    public bool IsDismissCommander { get; init; }
    public bool IsRemoveManager { get; init; }
    public bool IsRemoveCommander { get; init; }
    public bool IsRemoveCrew { get; init; }
}
