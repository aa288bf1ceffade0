namespace QvMetaTable.Defines;

/// <summary>How a guild takes in new members.</summary>
public enum GuildJoinType
{
    FreeJoin = 0,
    ApproveJoin = 1,
}
